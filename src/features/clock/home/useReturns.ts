import { useEffect, useEffectEvent } from 'react';
import { listen } from '@/platform/navigation';
import { connectivity } from '@/platform/network/connectivity';
import { getConnectionType } from '@/services/device/connection';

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

/** Calls back when the user returns from another screen. Under a modal this one stayed visible. */
export function useReappearance(componentId: string, onReappearance: () => void) {
  const tell = useEffectEvent(onReappearance);
  useEffect(() => {
    // The screen has only just opened.
    let isSeen = true;
    return listen(event => {
      if (event.type === 'modalDismissed') isSeen = true;
      if (event.type !== 'didAppear') return;
      if (event.id === componentId && !isSeen) tell();
      isSeen = false;
    });
  }, [componentId]);
}
