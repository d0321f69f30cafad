import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { actions } from '@/state';
import { SETTLED_MS, useReconnection } from '@/ui/useReconnection';

const ONCE_MORE_MS = 60_000;

function useAfter(delay: number, run: () => void) {
  const start = useEffectEvent(run);
  useEffect(() => {
    const timer = setTimeout(start, delay);
    return () => clearTimeout(timer);
  }, [delay]);
}

/** Sends the records that wait on the device, after the start and each reconnection, and once more later. */
export function useOfflineSync() {
  const dispatch = useDispatch();
  const sync = () => dispatch(actions.syncOfflineTimeSheet({ isAll: true, isBackgroundTask: true }));
  useReconnection(sync, SETTLED_MS);
  useAfter(SETTLED_MS, sync);
  useAfter(ONCE_MORE_MS, sync);
}
