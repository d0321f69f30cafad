import { config } from '../config';
import { hasScreenKeyboard } from '../keyboard/hasScreenKeyboard';

const buttons = 'a[href], button:enabled, [tabindex="0"]:not(input, textarea)';
const loading = '[role=progressbar]:not([aria-valuenow])';

const isThere = (part: Element) => part.isConnected && !part.closest('[inert]');
const findAll = (part: Element, selector: string) =>
  Array.from(part.querySelectorAll<HTMLElement>(selector)).filter(isThere);

/** The first heading, which is that of the top bar, names the column and the window. */
function name(column: HTMLElement) {
  const title = findAll(column, '[role=heading]')[0]?.textContent;
  if (!title) return;
  document.title = `${title} – ${config.APP_DISPLAY_NAME}`;
  if (title === column.ariaLabel) return;
  column.ariaLabel = title;
  // A screen reader keeps silent about a name that comes later than the focus.
  if (document.activeElement === column) column.blur();
}

/**
 * Keeps the focus where one expects it: in the column on top or in its dialog, and there on the control that had it
 * last. One that was disabled meanwhile gets it back, and one that has gone leaves it to what follows in its place.
 */
export function keepPlace(column: HTMLElement) {
  /** Null once somebody has left it for nothing else. */
  let last: Element | null | undefined;
  /** Browsers keep it where the control was when that is taken off the page. */
  const spot = document.createRange();

  function findNext() {
    const near = findAll(spot.startContainer as Element, buttons);
    return near.find(button => spot.comparePoint(button, 0) > 0) ?? near.at(-1);
  }

  function settle() {
    if (last?.isConnected) spot.selectNode(last);
    if (!isThere(column)) return;
    const dialog = column.querySelector<HTMLElement>('[aria-modal]');
    if (!dialog) name(column);
    const whole = dialog ?? column;
    if (last === null || whole.contains(document.activeElement)) return;
    const isGone = last && !isThere(last);
    // What takes its place is still on its way.
    if (isGone && findAll(column, loading).length) return;
    const target = isGone ? findNext() : last;
    if (target instanceof HTMLElement && whole.contains(target))
      return target.focus({ preventScroll: !isGone });
    whole.tabIndex = -1;
    whole.focus({ preventScroll: true });
  }

  const changes = new MutationObserver(settle);
  changes.observe(column, {
    subtree: true,
    childList: true,
    characterData: true,
    attributeFilter: ['disabled', 'inert'],
  });
  const listening = new AbortController();
  const options = { capture: true, signal: listening.signal };
  const follow = ({ target }: Event) => {
    last = target as Element;
    spot.selectNode(last);
  };
  const restore = ({ target, relatedTarget }: FocusEvent) => {
    if (relatedTarget || !last) return;
    // On a phone, closing the keyboard does this, which would open again.
    if (isThere(column) && hasScreenKeyboard() && (target as Element).matches('input, textarea')) last = null;
    setTimeout(settle);
  };
  // Whoever presses something else has left the control, and the Tab key may lead off the page.
  const leave = (event: Event) => {
    const isLeft =
      event instanceof KeyboardEvent ? event.key === 'Tab' : !last?.contains(event.target as Node);
    if (isLeft && isThere(column)) last = null;
  };
  column.addEventListener('focusin', follow, options);
  column.addEventListener('focusout', restore, options);
  window.addEventListener('pointerdown', leave, options);
  window.addEventListener('keydown', leave, options);
  settle();
  return () => {
    changes.disconnect();
    listening.abort();
    document.title = config.APP_DISPLAY_NAME;
  };
}
