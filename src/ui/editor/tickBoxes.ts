/**
 * Runs in the editor's page. The boxes of a check list are stored as real ones, and drawn while the text is edited:
 * there they would be in the caret's way.
 */
export function createTickBoxes(page: HTMLElement, onTick: () => void) {
  'show source';
  const ITEMS = '.todo-list > li';
  for (const box of Array.from(page.querySelectorAll<HTMLInputElement>('.todo-list input'))) {
    box.closest('li')?.classList.toggle('ticked', box.checked);
    box.remove();
  }
  page.addEventListener('click', ({ target, offsetX }) => {
    // Beside the text.
    if (!(target instanceof Element) || !target.matches(ITEMS) || offsetX > 28) return;
    target.classList.toggle('ticked');
    onTick();
  });
  page.addEventListener('input', event => {
    // A new item begins as a copy of the one before.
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
        item.prepend(box);
      }
    },
  };
}
