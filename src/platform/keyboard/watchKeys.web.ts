import type { WatchKeys } from './watchKeys.types';

export const watchKeys: WatchKeys = onKey => {
  window.addEventListener('keydown', onKey, true);
  return () => window.removeEventListener('keydown', onKey, true);
};
