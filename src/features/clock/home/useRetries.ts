import { useEffect, useEffectEvent, useRef } from 'react';

const FIRST_MS = 5_000;
const LONGEST_MS = 300_000;

interface Load {
  readonly isOutdated: boolean;
  readonly isLoading: boolean;
  readonly retry: () => void;
}

/**
 * Tries again after growing pauses, until a load succeeds. No event can be relied on for that: a Wi-Fi without
 * internet, and some browsers that start without a network, never report that they are online again. Returns what to
 * call when one does: the first load often still fails then, so the next must follow soon.
 */
export function useRetries({ isOutdated, isLoading, retry }: Load) {
  const pause = useRef(FIRST_MS);
  const start = useEffectEvent(retry);
  useEffect(() => {
    if (!isOutdated) pause.current = FIRST_MS;
    if (!isOutdated || isLoading) return;
    const timer = setTimeout(start, pause.current);
    pause.current = Math.min(2 * pause.current, LONGEST_MS);
    return () => clearTimeout(timer);
  }, [isOutdated, isLoading]);
  return () => {
    pause.current = FIRST_MS;
  };
}
