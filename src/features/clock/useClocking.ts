import { useRef } from 'react';
import { useStore } from 'react-redux';
import { trace } from '@/effects/clock/trace';
import { executeGetUserLocation } from '@/services/device/position';
import { notify } from '@/services/reporting/crashReporter';
import { type AppAction, actions, type RootState, selectors } from '@/state';
import type { ClockRequest } from '@/state/clocking';
import { prepareClockIn } from './clockIn';
import { prepareClockOut } from './clockOut';
import { loadClockStatus } from './loadClockStatus';

interface Handlers {
  readonly onLoadClockStatusFailed: () => void;
  readonly getDataWhoisWorking: () => void;
}

/** Everything between a press on the clock button and the request to the service. */
export function useClocking({ onLoadClockStatusFailed, getDataWhoisWorking }: Handlers) {
  const store = useStore<RootState, AppAction>();
  const { dispatch, getState } = store;
  const isRunning = useRef(false);
  const isOffline = () => selectors.getOfflineMode(getState());
  const getStatus = () => selectors.getClockInOutStatus(getState());

  /** If there is a reason, the service gets the request first, even in offline mode. */
  function clockInOut(clock: ClockRequest) {
    if (isOffline() && clock.note === undefined) dispatch(actions.doOfflineTimeSheet(clock));
    else dispatch(actions.clockShiftRequest({ ...clock, onRetry: razIdarDay }));
  }

  async function run() {
    trace('start');
    // Starts early, because finding the position may take seconds.
    void executeGetUserLocation();
    const status = getStatus();
    const isLeaving = status?.clock_type === 'clock_out';
    trace(isLeaving ? 'clockOut' : 'reload');
    if (isOffline() && (!status || isLeaving)) return dispatch(actions.doOfflineTimeSheet());
    if (!isOffline() && !(await loadClockStatus(store))) return onLoadClockStatusFailed();
    const current = getStatus() ?? {};
    const clock = await (isLeaving ? prepareClockOut(current) : prepareClockIn(current, getDataWhoisWorking));
    if (clock) clockInOut(clock);
  }

  /** Ignores a second tap while the first one is still being handled. */
  async function razIdarDay() {
    if (isRunning.current) return;
    isRunning.current = true;
    await run().catch(notify);
    isRunning.current = false;
  }

  return { razIdarDay };
}
