import { useEffect, useEffectEvent } from 'react';
import { connectivity } from '@/platform/network/connectivity';
import { getConnectionType } from '@/services/device/connection';

/** A new connection takes a moment before it works. */
export const SETTLED_MS = 2_000;

/** Calls back when the device is online again, over any kind of network. */
export function useReconnection(onReconnection: () => void) {
  const tell = useEffectEvent(onReconnection);
  useEffect(() => {
    let last = getConnectionType();
    return connectivity.onChange(type => {
      // Phones report the current type first, and later also when nothing has changed.
      const hasChanged = type !== last && last !== 'unknown';
      last = type;
      if (hasChanged && type !== 'none') tell();
    });
  }, []);
}
