import { useRef } from 'react';
import { useStore } from 'react-redux';
import { trace } from '@/effects/clock/trace';
import { notify } from '@/services/crashReporter';
import { executeGetUserLocation } from '@/services/position';
import { type AppAction, actions, type RootState, selectors } from '@/state';
import type { ClockRequest } from '@/state/clocking';
import { prepareClockIn } from './clockIn';
import { prepareClockOut } from './clockOut';

interface Home {
  readonly onLoadClockStatusFailed: (error: unknown) => void;
  readonly getDataWhoisWorking: () => void;
}

/** What lies between a tap on the clock button and the clock itself. */
export function useClockRoad({ onLoadClockStatusFailed, getDataWhoisWorking }: Home) {
  const { dispatch, getState } = useStore<RootState, AppAction>();
  const isUnderWay = useRef(false);
  const isOffline = () => selectors.getOfflineMode(getState());
  const getStatus = () => selectors.getClockInOutStatus(getState());

  const reload = () =>
    new Promise<boolean>(resolve => {
      const successCallback = () => resolve(true);
      const failedCallback = (error: unknown) => {
        resolve(false);
        onLoadClockStatusFailed(error);
      };
      dispatch(actions.fetchClockedShiftStatusRequest({ successCallback, failedCallback }));
    });

  /** Even offline a clock with a reason is first offered to the service. */
  function clockInOut(clock: ClockRequest) {
    if (isOffline() && clock.note === undefined) dispatch(actions.doOfflineTimeSheet(clock));
    else dispatch(actions.clockShiftRequest({ ...clock, onRetry: razIdarDay }));
  }

  async function takeRoad() {
    trace('start');
    // The clock will need it: to look for it may take seconds, also while the status is on its way.
    void executeGetUserLocation();
    const status = getStatus();
    const isLeaving = status?.clock_type === 'clock_out';
    trace(isLeaving ? 'clockOut' : 'reload');
    if (isOffline() && (!status || isLeaving)) return dispatch(actions.doOfflineTimeSheet());
    if (!isOffline() && !(await reload())) return;
    const current = getStatus() ?? {};
    const clock = await (isLeaving ? prepareClockOut(current) : prepareClockIn(current, getDataWhoisWorking));
    if (clock) clockInOut(clock);
  }

  /** One at a time: a second tap must not clock twice. */
  async function razIdarDay() {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    await takeRoad().catch(notify);
    isUnderWay.current = false;
  }

  return { razIdarDay };
}
