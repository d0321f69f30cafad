import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { untilAllIsSaved } from '@/platform/navigation';
import { useServiceReturn } from '@/records/useChannel';
import { getCurrentComponent, gotoRoute } from '@/services/navigation';
import { eventTrack } from '@/services/reporting/analytics';
import { getApiToken } from '@/services/session';
import type { AppStore } from '@/services/store';
import { type AppAction, actions, type ClockStatus, type RootState, selectors } from '@/state';
import { useForeground } from '@/ui/useForeground';
import { useReconnection } from '@/ui/useReconnection';
import { loadClockStatus } from '../loadClockStatus';
import { createLoader } from './createLoader';
import { useRetries } from './useRetries';

const query = { isInitial: true, isShowButton: true };

/**
 * A start without a network or stored data leaves the user unknown. By now the service can tell. That opens everything
 * anew, so it waits until nothing lies above home, and then for what people have begun to write before the answer.
 */
async function completeStart({ dispatch, getState }: AppStore) {
  const isKnown = () => !!selectors.getUserOrganization(getState());
  if (isKnown() || getCurrentComponent() !== 'TAB_INOUT_SHIFT') return;
  async function callback(rights = {}) {
    await untilAllIsSaved();
    if (isKnown()) gotoRoute('Home', rights);
  }
  dispatch(actions.loginSuccess({ api_token: await getApiToken(), callback }));
}

/** Calls back when the service has recorded another clock event than the last one that it had told. */
function useRecorded(status: ClockStatus | undefined, isOutdated: boolean, onRecorded: () => void) {
  const last = status && String(status.timekeeper_log?.id);
  const known = useRef(last);
  const tell = useEffectEvent(onRecorded);
  useEffect(() => {
    // What waits on the device is shown as well, but the service doesn't have it yet.
    if (!last || isOutdated || last === known.current) return;
    if (known.current) tell();
    known.current = last;
  }, [last, isOutdated]);
}

interface Occasions {
  /** A new day brings other shifts. */
  readonly today: string;
  /** Called when more than the status may have changed. */
  readonly onReturn: () => void;
}

/** Keeps the clock status up to date by itself. Push messages and realtime notices reload it elsewhere. */
export function useClockStatus({ today, onReturn }: Occasions) {
  const store = useStore<RootState, AppAction>();
  const status = useSelector(selectors.getClockInOutStatus);
  const userId = useSelector(selectors.getUserOrganization)?.user_id;
  const [isLoading, setIsLoading] = useState(true);
  const isOutdated = useSelector(selectors.isClockStatusOutdated);
  const onLoadClockStatusFailed = () => eventTrack('CLOCK_EVT_LOAD_CLOCK_STATUS_FAILED');

  async function send() {
    setIsLoading(true);
    const isLoaded = await loadClockStatus(store, query);
    if (isLoaded) void completeStart(store);
    else onLoadClockStatusFailed();
    setIsLoading(false);
    return isLoaded;
  }

  /** Offline mode ends with the next load, so no return is too early for one. */
  const isStale = () =>
    selectors.isClockStatusOutdated(store.getState()) || selectors.getOfflineMode(store.getState());
  const [{ load, reloadIfStale }] = useState(() => createLoader({ send, isOutdated: isStale, onReturn }));
  const startOver = useRetries({ isOutdated, isLoading, retry: () => void load() });
  function comeBack() {
    startOver();
    reloadIfStale();
  }
  useForeground(comeBack);
  useReconnection(comeBack);
  useServiceReturn(comeBack);
  useRecorded(status, isOutdated, onReturn);
  useEffect(() => void load(), [userId, today]);

  return {
    status,
    isLoading,
    isOutdated,
    reload: () => void load(),
    onLoadClockStatusFailed,
  };
}
