import { useSyncExternalStore } from 'react';

function watch(tick: () => void) {
  const timer = setInterval(tick, 1000);
  return () => clearInterval(timer);
}

/** A text that depends on the time. The component only renders again when the text has changed. */
export const useTicking = (read: () => string) => useSyncExternalStore(watch, read);
