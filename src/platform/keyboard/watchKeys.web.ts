import type { WatchKeys } from './watchKeys.types';

/** Touches within a formatted text, and the wheel of a mouse, are only told by what they scroll. */
export const watchKeys: WatchKeys = onKey => {
  const listening = { capture: true, passive: true };
  window.addEventListener('keydown', onKey, listening);
  window.addEventListener('scroll', onKey, listening);
  return () => {
    window.removeEventListener('keydown', onKey, listening);
    window.removeEventListener('scroll', onKey, listening);
  };
};
