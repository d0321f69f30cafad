import { config } from '../config';
import { hasScreenKeyboard } from '../keyboard/hasScreenKeyboard';
import { buttons, giveFocus } from './keyGuard.web';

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
  /** Null once somebody has left it for nothing else, or by pressing somewhere. */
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
    if (target instanceof HTMLElement && whole.contains(target)) return giveFocus(target, !isGone);
    whole.tabIndex = -1;
    giveFocus(whole, true);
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
  const note = ({ target }: Event) => {
    last = target as Element;
    spot.selectNode(last);
  };
  let isTabbing = false;
  const noteKey = ({ key }: KeyboardEvent) => {
    isTabbing = key === 'Tab';
    setTimeout(() => {
      isTabbing = false;
    });
  };
  const restore = ({ target, relatedTarget }: FocusEvent) => {
    if (relatedTarget || !last || !isThere(column)) return;
    // The Tab key leads off the page. On a phone, the keyboard was closed, which would open again.
    if (isTabbing || (hasScreenKeyboard() && (target as Element).matches('input, textarea'))) last = null;
    else setTimeout(settle);
  };
  const leave = ({ target }: Event) => {
    if (isThere(column) && !last?.contains(target as Node)) last = null;
  };
  column.addEventListener('focusin', note, options);
  window.addEventListener('keydown', noteKey, options);
  // Also from what lies beside the column, such as a notice.
  window.addEventListener('focusout', restore, options);
  window.addEventListener('pointerdown', leave, options);
  settle();
  return () => {
    changes.disconnect();
    listening.abort();
    document.title = config.APP_DISPLAY_NAME;
  };
}
