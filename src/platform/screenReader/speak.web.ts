import type { Speak } from './speak.types';

const SPOKEN_MS = 2000;

function createRegion() {
  const region = document.createElement('div');
  region.ariaLive = 'polite';
  region.style.cssText =
    'position: absolute; overflow: hidden; width: 1px; height: 1px; clip-path: inset(50%)';
  document.body.append(region);
  return region;
}
let region: HTMLElement | undefined;

/** Screen readers notice a change only in what they know already, and read a text that stays twice. */
export const speak: Speak = text => {
  region ??= createRegion();
  const part = document.createElement('p');
  part.textContent = text;
  setTimeout(() => region?.append(part), 100);
  setTimeout(() => part.remove(), SPOKEN_MS);
};
