import { useEffect, useEffectEvent } from 'react';
import { createValue } from '@/platform/value';

const rounds = createValue(0);

/** Loads everything that is open again, because nobody knows what the service has stored. */
export const refresh = () => rounds.set(rounds.get() + 1);

export function useRefresh(reload: () => void) {
  const load = useEffectEvent(reload);
  useEffect(() => rounds.watch(() => load()), []);
}
