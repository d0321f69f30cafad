import { useEffect, useState } from 'react';
import { attempt } from '@/effects/attempt';
import { toMinutes } from '@/services/dates/stopwatch';
import { getPinPause } from '@/services/session/pin';

/** The time until another PIN counts; undefined if it counts at once. */
export function usePinPause(isWrong: boolean) {
  const [leftMs, setLeft] = useState(0);
  useEffect(() => {
    const timer = setTimeout(
      () => void attempt(getPinPause, 0).then(setLeft),
      // Looks again after each wrong try, and then each second.
      isWrong ? 0 : Math.min(leftMs, 1000),
    );
    return () => clearTimeout(timer);
  }, [isWrong, leftMs]);
  return leftMs > 0 ? toMinutes(leftMs) : undefined;
}
