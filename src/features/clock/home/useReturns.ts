import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { connectivity } from '@/platform/connectivity';
import { listen } from '@/platform/navigation';
import { getConnectionType } from '@/services/connection';
import { hoxlySocket } from '@/services/realtime/hoxlySocket';

/** Tells when the network is back, by whatever way. */
export function useReconnection(onReconnection: () => void) {
  const tell = useEffectEvent(onReconnection);
  useEffect(() => {
    let last = getConnectionType();
    return connectivity.onChange(type => {
      // Phones tell the present type at first, and then more often than it changes.
      const isNews = type !== last && last !== 'unknown';
      last = type;
      if (isNews && type !== 'none') tell();
    });
  }, []);
}

/** Tells when the service can tell of changes again; a network that stays may lose the connection too. */
export function useServiceReturn(onReturn: () => void) {
  const tell = useEffectEvent(onReturn);
  useEffect(() => hoxlySocket.onReturn(() => tell()), []);
}

export function useForeground(onForeground: () => void) {
  const tell = useEffectEvent(onForeground);
  useEffect(() => {
    const watch = AppState.addEventListener('change', state => {
      if (state === 'active') tell();
    });
    return () => watch.remove();
  }, []);
}

/** Tells when the user comes back to the screen from another one. Under a modal it was there all the time. */
export function useReappearance(componentId: string, onReappearance: () => void) {
  const tell = useEffectEvent(onReappearance);
  useEffect(() => {
    // It has just opened.
    let isSeen = true;
    return listen(event => {
      if (event.type === 'modalDismissed') isSeen = true;
      if (event.type !== 'didAppear') return;
      if (event.id === componentId && !isSeen) tell();
      isSeen = false;
    });
  }, [componentId]);
}
