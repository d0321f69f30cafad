import { useSyncExternalStore } from 'react';
import type { UseCovered } from './useCovered.types';

const view = window.visualViewport;

function watch(onChange: () => void) {
  view?.addEventListener('resize', onChange);
  view?.addEventListener('scroll', onChange);
  return () => {
    view?.removeEventListener('resize', onChange);
    view?.removeEventListener('scroll', onChange);
  };
}

/** An enlarged page is also partly out of sight, but not because of a keyboard. */
const read = () =>
  view?.scale === 1 ? Math.max(0, Math.round(window.innerHeight - view.height - view.offsetTop)) : 0;

/** Only Safari lays its keyboard over the page; other browsers make the page shorter. */
export const useCovered: UseCovered = () => useSyncExternalStore(watch, read);
