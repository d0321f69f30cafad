import type { Connectivity } from './connectivity.types';

/** Not all browsers have this. */
const { connection }: { connection?: EventTarget & { readonly type?: string } } = navigator as object;

const current = () => (navigator.onLine ? (connection?.type ?? 'unknown') : 'none');

export const connectivity: Connectivity = {
  current: async () => current(),
  onChange(listener) {
    const sources = [
      [window, 'online'],
      [window, 'offline'],
      [connection, 'change'],
    ] as const;
    const tell = () => listener(current());
    for (const [source, event] of sources) source?.addEventListener(event, tell);
    return () => {
      for (const [source, event] of sources) source?.removeEventListener(event, tell);
    };
  },
};
