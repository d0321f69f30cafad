import type { WatchUse } from './watchUse.types';

/** Touches within a formatted text, and the wheel of a mouse, are only told by what they scroll. */
export const watchUse: WatchUse = onUse => {
  const listening = { capture: true, passive: true };
  window.addEventListener('keydown', onUse, listening);
  window.addEventListener('scroll', onUse, listening);
  return () => {
    window.removeEventListener('keydown', onUse, listening);
    window.removeEventListener('scroll', onUse, listening);
  };
};
