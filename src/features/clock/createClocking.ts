import { Tap } from '@/effects/clock/tap';
import { tellRecorded } from '@/effects/clock/tellRecorded';
import { trace } from '@/effects/clock/trace';
import { isClocking, startClocking } from '@/effects/clock/underWay';
import { executeGetUserLocation } from '@/services/device/position';
import { notify } from '@/services/reporting/crashReporter';
import type { AppStore } from '@/services/store';
import { actions, type ClockType, selectors } from '@/state';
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
  const getOffered = (): ClockType => (getStatus()?.clock_type === 'clock_out' ? 'clock_out' : 'clock_in');

  /** If there is a reason, the service gets the request first, even in offline mode. */
  function clockInOut(clock: ClockRequest, tap: Tap) {
    // Home may offer the opposite by then.
    const request = { ...clock, tap, onRetry: () => razIdarDay(clock.clock_type) };
    return isOffline() && clock.note === undefined
      ? actions.doOfflineTimeSheet(request)
      : actions.clockShiftRequest(request);
  }

  async function prepare(tapped: ClockType) {
    trace('start');
    // Starts early, because finding the position may take seconds.
    void executeGetUserLocation();
    const status = getStatus();
    const isLeaving = tapped === 'clock_out';
    trace(isLeaving ? 'clockOut' : 'reload');
    if (isOffline() && (!status || isLeaving)) return actions.doOfflineTimeSheet();
    const tap = new Tap(tapped);
    const isLoaded = isOffline() || (await loadClockStatus(store, { tapped }));
    if (!isLoaded) onLoadClockStatusFailed();
    if (tap.isOver()) return void tap.tellOver();
    const current = isLoaded ? getStatus() : undefined;
    // Many put the phone away before that shows.
    if (!current?.clock_type) return void tap.become({ state: 'failed' });
    if (current.clock_type !== tapped) return tellRecorded(tap, tapped, current, status?.timekeeper_log);
    const clock = await (isLeaving
      ? prepareClockOut(current, tap)
      : prepareClockIn(current, tap, getDataWhoisWorking));
    // Who has signed out in between doesn't know what has come of it.
    if (tap.isForeign()) return;
    if (clock && clock !== 'forgotten') return clockInOut(clock, tap);
    void tap.end();
    // It was only left open for them to end it.
    if (clock) return actions.fetchClockedShiftStatusRequest();
  }

  /** Ignores a second tap while the first one is still being handled, up to the answer of the service. */
  async function razIdarDay(tapped = getOffered()) {
    if (isClocking()) return;
    const end = startClocking();
    const action = await prepare(tapped).catch(notify);
    end();
    if (action) dispatch(action);
  }

  return { razIdarDay };
}
