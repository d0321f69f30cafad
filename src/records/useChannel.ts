import { useEffect, useEffectEvent } from 'react';
import { hoxlySocket } from '@/services/realtime/hoxlySocket';
import type { ApiChangeMessage } from '@/services/realtime/messages';

/** Calls back when the realtime connection is restored. It may also be lost while the network stays. */
export function useServiceReturn(onReturn: () => void) {
  const tell = useEffectEvent(onReturn);
  useEffect(() => hoxlySocket.onReturn(() => tell()), []);
}

/**
 * Hears the changes on a realtime channel for as long as the component is shown. `readAgain` loads what they are
 * about: changes are missed while the connection is lost. Until the name is known, nothing is heard.
 */
export function useChannel<Change = ApiChangeMessage['data']>(
  name: string | undefined,
  onChange: (change: Change) => void,
  readAgain: () => void,
) {
  const tell = useEffectEvent(onChange);
  useServiceReturn(readAgain);
  useEffect(() => {
    if (!name) return;
    // The server is trusted to send what belongs on the channel.
    const hear = ({ data }: ApiChangeMessage) => tell(data as Change);
    hoxlySocket.subscribe(name, hear);
    return () => hoxlySocket.unsubscribe(name, hear);
  }, [name]);
}

/** The same for the channel on which this user is told about changes in the workplace. */
export function useOwnChannel(onChange: (change: ApiChangeMessage['data']) => void, readAgain: () => void) {
  const tell = useEffectEvent(onChange);
  useServiceReturn(readAgain);
  useEffect(() => {
    const hear = ({ data }: ApiChangeMessage) => tell(data);
    hoxlySocket.onApiChange(hear);
    return () => hoxlySocket.offApiChange(hear);
  }, []);
}
