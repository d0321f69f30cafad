import { trace } from '@/effects/clock/trace';
import { isMaking, isSending } from '@/effects/clock/underWay';
import { executeGetUserLocation } from '@/services/device/position';
import { notify } from '@/services/reporting/crashReporter';
import { getSession } from '@/services/session';
import type { AppStore } from '@/services/store';
import { actions, selectors } from '@/state';
import type { ClockRequest } from '@/state/clocking';
import { prepareClockIn } from './clockIn';
import { prepareClockOut } from './clockOut';
import { loadClockStatus } from './loadClockStatus';

export interface Handlers {
  readonly onLoadClockStatusFailed: () => void;
  readonly getDataWhoisWorking: () => void;
}

/** Everything between a press on the clock button and the request to the service. */
export function createClocking(store: AppStore, { onLoadClockStatusFailed, getDataWhoisWorking }: Handlers) {
  const { dispatch, getState } = store;
  const isOffline = () => selectors.getOfflineMode(getState());
  const getStatus = () => selectors.getClockInOutStatus(getState());
  let isRunning = false;

  /** If there is a reason, the service gets the request first, even in offline mode. */
  function clockInOut(clock: ClockRequest) {
    if (isOffline() && clock.note === undefined) dispatch(actions.doOfflineTimeSheet(clock));
    else dispatch(actions.clockShiftRequest({ ...clock, onRetry: razIdarDay }));
  }

  async function run() {
    trace('start');
    // Starts early, because finding the position may take seconds.
    void executeGetUserLocation();
    const session = getSession();
    const status = getStatus();
    const isLeaving = status?.clock_type === 'clock_out';
    trace(isLeaving ? 'clockOut' : 'reload');
    if (isOffline() && (!status || isLeaving)) return dispatch(actions.doOfflineTimeSheet());
    if (!isOffline() && !(await loadClockStatus(store))) return onLoadClockStatusFailed();
    const current = getStatus() ?? {};
    const clock = await (isLeaving ? prepareClockOut(current) : prepareClockIn(current, getDataWhoisWorking));
    // Somebody else may have signed in.
    if (clock && session === getSession()) clockInOut(clock);
  }

  /** Ignores a second tap while the first one is still being handled, up to the answer of the service. */
  async function razIdarDay() {
    if (isRunning || isSending() || isMaking()) return;
    isRunning = true;
    await run().catch(notify);
    isRunning = false;
  }

  return { razIdarDay };
}
