import { MOMENT_MS } from './TapGuard.types';

const fields = 'input, textarea, [contenteditable=true]';

let givenAt = Number.NEGATIVE_INFINITY;
let last = '';

/** To be called when a control gets the focus without anybody having gone there. */
export function noteGivenFocus() {
  givenAt = performance.now();
}

/**
 * What `TapGuard` does for taps: a key that is pressed again at once, or held down, was meant for the button that has
 * just gone, and not for the one that has the focus now.
 */
export function guardKey(event: KeyboardEvent) {
  const { key, repeat, target } = event;
  const isAgain = key === last && performance.now() - givenAt < MOMENT_MS;
  last = key;
  if (!(repeat || isAgain) || !['Enter', ' '].includes(key) || (target as Element).matches(fields)) return;
  event.preventDefault();
  event.stopPropagation();
}
