import { useEffect, useEffectEvent } from 'react';
import { connectivity } from '@/platform/network/connectivity';
import { getConnectionType } from '@/services/device/connection';

/** A new connection takes a moment before it works. */
export const SETTLED_MS = 2_000;

/** Calls back so long after the device is online again, over any kind of network. */
export function useReconnection(onReconnection: () => void, delay = 0) {
  const tell = useEffectEvent(onReconnection);
  useEffect(() => {
    let last = getConnectionType();
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stop = connectivity.onChange(type => {
      // Phones report the current type first, and later also when nothing has changed.
      const hasChanged = type !== last && last !== 'unknown';
      last = type;
      if (!hasChanged) return;
      clearTimeout(timer);
      if (type !== 'none') timer = setTimeout(tell, delay);
    });
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, [delay]);
}
