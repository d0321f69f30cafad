import { call, put, select } from 'typed-redux-saga';
import { ask } from '@/services/notices/ask';
import { postRequest } from '@/services/rest/restClient';
import { actions, type ClockStatus, type Id, selectors, type Taken } from '@/state';
import { behindSpinner } from '../answer';
import { attempt } from '../attempt';
import { prepareOfflineClock } from './offlinePrompt';
import { deliverAll } from './offlineSync';
import { readStatus, type StatusQuery } from './readStatus';
import { startTracking, stopTracking, type TrackingSettings } from './tracking';

const closeEarlierDay = (last_timekeeper_log_id: Id) =>
  postRequest('shift/auto-clock-out-on-next-day', { last_timekeeper_log_id }, { quiet: true }).catch(
    () => undefined,
  );

/** Enough to upload one photo on a slow network. A clock made by an older status would be the wrong one. */
const DELIVERY_MS = 20_000;

/**
 * Loads the status after sending all events that are stored on the device, because it depends on them. If a
 * shift was left open on an earlier day, tries to close that first.
 */
async function fetchClockStatus(query: StatusQuery) {
  const told = await readStatus(query);
  const run = await attempt(deliverAll, undefined, query.isInitial ? undefined : DELIVERY_MS);
  const reply = run?.sent === 0 ? told : await readStatus(query);
  const { need_system_auto_clockout, timekeeper_log } = reply.data ?? {};
  if (!need_system_auto_clockout || !timekeeper_log) return reply;
  const closed = await closeEarlierDay(timekeeper_log.id);
  return closed?.data ? readStatus(query) : reply;
}

/** Tells the user that the workplace's camera has not recognised their face. */
function tellFailedFace({ shift_name, time }: NonNullable<ClockStatus['error_message']>) {
  if (shift_name && time) void ask('FACE_NOT_RECOGNISED', { shift_name, time });
}

let trackingSettings: TrackingSettings = { distance: 50 };

/** The settings from the last status load that has checked them. */
export const getTrackingSettings = () => trackingSettings;

function* track({ current_employee_shift: shift }: ClockStatus) {
  if (shift && shift.id !== 'on_call') yield* call(startTracking, shift, trackingSettings);
  else if (trackingSettings.is_location_tracking) yield* call(stopTracking);
}

/** After a failed load, only an open shift is kept, so that it can still be closed. */
function* forgetStatus() {
  const held = yield* select(selectors.getClockInOutStatus);
  if (held?.clock_type === 'clock_out' && held.current_employee_shift) return;
  yield* put(actions.fetchClockedShiftStatusSuccess({}));
}

export function* fetchClockedShiftStatusWorker({ payload }: Taken<'FETCH_CLOCKED_SHIFT_STATUS_REQUEST'>) {
  const { isInitial, shouldCheckTracking, successCallback, failedCallback } = payload;
  const loading = call(fetchClockStatus, payload);
  let reply: Awaited<ReturnType<typeof fetchClockStatus>>;
  try {
    reply = yield* isInitial ? loading : behindSpinner(loading);
  } catch (error) {
    yield* forgetStatus();
    yield* put(actions.changeOfflineMode(true, error));
    return failedCallback?.(error);
  }
  const { data = {} } = reply;
  const settings = shouldCheckTracking ? data.clock_setting : undefined;
  if (settings) trackingSettings = settings;
  if (isInitial && data.error_message) tellFailedFace(data.error_message);
  yield* put(actions.fetchClockedShiftStatusSuccess(reply));
  yield* put(actions.changeOfflineMode(false));
  void attempt(() => successCallback?.(reply));
  prepareOfflineClock();
  if (settings) yield* track(data);
}
