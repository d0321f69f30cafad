import { useEffect, useEffectEvent } from 'react';
import { useRecord } from '@/records/useRecord';
import { startAlarm } from '@/services/dates/startAlarm';
import type { Id } from '@/state';

const VALID_MS = 60_000;

/** The service accepts each code for a minute only. */
export function useOwnCode(user_id?: Id) {
  const code = useRecord('employee/get-user-qrcode', { user_id });
  const { isLoading, error, retry } = code;
  const renew = useEffectEvent(retry);
  const isNew = !isLoading && !error;
  useEffect(() => (isNew ? startAlarm(VALID_MS, () => renew()) : undefined), [isNew]);
  return code;
}
