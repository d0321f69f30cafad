import { useEffect, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { eventTrack } from '@/services/analytics';
import { gotoRoute } from '@/services/navigation';
import { getApiToken } from '@/services/session';
import type { AppStore } from '@/services/store';
import { type AppAction, actions, type ClockStatus, type RootState, selectors } from '@/state';
import { createLoader } from './createLoader';
import { useForeground, useReconnection, useServiceReturn } from './useReturns';

const fetchStatus = ({ dispatch }: AppStore) =>
  new Promise<boolean>(resolve => {
    dispatch(
      actions.fetchClockedShiftStatusRequest({
        isInitial: true,
        shouldCheckTracking: true,
        isShowButton: true,
        successCallback: () => resolve(true),
        failedCallback: () => resolve(false),
      }),
    );
  });

/** A start without a network and without stored data knows nobody. The service can tell now who this is. */
async function completeStart({ dispatch, getState }: AppStore) {
  const isKnown = () => !!selectors.getUserOrganization(getState());
  if (isKnown()) return;
  const callback = (rights = {}) => isKnown() && gotoRoute('Home', rights);
  dispatch(actions.loginSuccess({ api_token: await getApiToken(), callback }));
}

interface Occasions {
  /** Another day brings other shifts. */
  readonly today: string;
  /** Changes may have been missed, and not only of the status. */
  readonly onReturn: () => void;
}

/** Keeps the clock status right without a touch. Pushes and the service's own notices load it by themselves. */
export function useClockStatus({ today, onReturn }: Occasions) {
  const store = useStore<RootState, AppAction>();
  const status = useSelector(selectors.getClockInOutStatus);
  const userId = useSelector(selectors.getUserOrganization)?.user_id;
  const [isLoading, setIsLoading] = useState(true);
  const [failure, setFailure] = useState<{ readonly held?: ClockStatus }>();

  function onLoadClockStatusFailed() {
    eventTrack('CLOCK_EVT_LOAD_CLOCK_STATUS_FAILED');
    setFailure({ held: selectors.getClockInOutStatus(store.getState()) });
  }

  async function send() {
    setIsLoading(true);
    const isLoaded = await fetchStatus(store);
    if (isLoaded) void completeStart(store);
    else onLoadClockStatusFailed();
    setIsLoading(false);
    return isLoaded;
  }

  const [{ load, returned }] = useState(() => createLoader({ send, onReturn }));
  useForeground(returned);
  useReconnection(returned);
  useServiceReturn(returned);
  useEffect(() => void load(), [userId, today]);

  return {
    status,
    isLoading,
    /** What is held may be old: the last load failed, and nothing newer has come since. */
    isOutdated: !!failure && failure.held === status,
    reload: () => void load(),
    onLoadClockStatusFailed,
  };
}
