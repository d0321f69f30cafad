/**
 * Runs in the editor's page. Check lists are stored with real checkboxes. During editing the boxes are only
 * drawn by styles, because real ones would get in the caret's way.
 */
export function createTickBoxes(page: HTMLElement, onTick: () => void) {
  'show source';
  const ITEMS = '.todo-list > li';
  for (const box of Array.from(page.querySelectorAll<HTMLInputElement>('.todo-list input'))) {
    box.closest('li')?.classList.toggle('ticked', box.checked);
    box.remove();
  }
  page.addEventListener('click', ({ target, offsetX }) => {
    // The box is drawn to the left of the text.
    if (!(target instanceof Element) || !target.matches(ITEMS) || offsetX > 28) return;
    target.classList.toggle('ticked');
    onTick();
  });
  page.addEventListener('input', event => {
    // A new item starts as a copy of the previous one, tick included.
    const node = getSelection()?.anchorNode;
    const item = (node instanceof Element ? node : node?.parentElement)?.closest(ITEMS);
    if (event instanceof InputEvent && event.inputType === 'insertParagraph')
      item?.classList.remove('ticked');
  });
  return {
    store(copy: HTMLElement) {
      for (const item of Array.from(copy.querySelectorAll(ITEMS))) {
        const box = document.createElement('input');
        box.type = 'checkbox';
        box.disabled = true;
        box.toggleAttribute('checked', item.matches('.ticked'));
        item.classList.remove('ticked');
        if (!item.className) item.removeAttribute('class');
        // On the website, boxes are part of a label.
        (item.querySelector(':scope > .todo-list__label') ?? item).prepend(box);
      }
    },
  };
}
