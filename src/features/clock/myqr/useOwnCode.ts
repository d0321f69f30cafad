import { useEffect, useEffectEvent, useRef } from 'react';
import { startStopwatch } from '@/services/dates/stopwatch';
import type { Id } from '@/state';
import { useForeground } from '@/ui/useForeground';
import { useRecord } from '@/ui/useRecord';

const VALID_MS = 60_000;

/** The service accepts each code for a minute only. */
export function useOwnCode(user_id?: Id) {
  const code = useRecord<string>('employee/get-user-qrcode', { user_id });
  const { isLoading, error, retry } = code;
  const getAge = useRef<() => number>(undefined);
  const renew = useEffectEvent(retry);
  const isNew = !isLoading && !error;
  useEffect(() => {
    if (!isNew) return;
    getAge.current = startStopwatch();
    const timer = setTimeout(() => renew(), VALID_MS);
    return () => clearTimeout(timer);
  }, [isNew]);
  // Timers stand still in the background.
  useForeground(() => {
    if (isNew && getAge.current && getAge.current() >= VALID_MS) retry();
  });
  return code;
}
