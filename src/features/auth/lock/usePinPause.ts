import { useEffect, useState } from 'react';
import { attempt } from '@/effects/attempt';
import { toMinutes } from '@/services/dates/stopwatch';
import { getPinPause } from '../pin';

/** The time until another PIN counts; undefined if it counts at once. */
export function usePinPause(isWrong: boolean) {
  const [leftMs, setLeft] = useState(0);
  const look = () => void attempt(getPinPause, 0).then(setLeft);
  // Each wrong try may begin a pause.
  useEffect(look, [isWrong]);
  useEffect(() => {
    if (!leftMs) return;
    const timer = setTimeout(look, Math.min(leftMs, 1000));
    return () => clearTimeout(timer);
  }, [leftMs]);
  return leftMs > 0 ? toMinutes(leftMs) : undefined;
}
