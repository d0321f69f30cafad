import { MOMENT_MS } from './TapGuard.types';

export const buttons = 'a[href], button:enabled, [tabindex="0"]:not(input, textarea)';

let given: { readonly to: Element; readonly at: number } | undefined;
let last = '';

/** Gives a control the focus without anybody having gone there. */
export function giveFocus(to: HTMLElement, preventScroll: boolean) {
  given = { to, at: performance.now() };
  to.focus({ preventScroll });
}

/**
 * What `TapGuard` does for taps: a key that is pressed again at once, or held down, was meant for the button that has
 * just gone, and not for the one that has the focus now.
 */
export function guardKey(event: KeyboardEvent) {
  const { key, repeat, target } = event;
  const isAgain = key === last && target === given?.to && performance.now() - given.at < MOMENT_MS;
  last = key;
  if (!(repeat || isAgain) || !['Enter', ' '].includes(key) || !(target as Element).matches(buttons)) return;
  event.preventDefault();
  event.stopPropagation();
}
