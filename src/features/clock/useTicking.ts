import { useSyncExternalStore } from 'react';

function watch(tick: () => void) {
  const timer = setInterval(tick, 1000);
  return () => clearInterval(timer);
}

/** A text that follows the clock. Drawn anew only when it has changed. */
export const useTicking = (read: () => string) => useSyncExternalStore(watch, read);
