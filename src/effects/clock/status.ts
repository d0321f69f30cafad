import { call, put, select } from 'typed-redux-saga';
import { startStopwatch } from '@/services/dates/stopwatch';
import { ask } from '@/services/notices/ask';
import { postRequest } from '@/services/rest/restClient';
import { getSession } from '@/services/session';
import { actions, type ClockStatus, type Id, selectors, type Taken } from '@/state';
import { behindSpinner } from '../answer';
import { attempt } from '../attempt';
import { prepareOfflineClock } from './offlinePrompt';
import { deliverAll } from './offlineSync';
import { listWaiting } from './ownEvents';
import { readStatus, type StatusQuery } from './readStatus';
import { showStatus, takePlace } from './shownStatus';
import { startTracking, stopTracking, type TrackingSettings } from './tracking';
import { isMaking, isSending } from './underWay';

const closeEarlierDay = (last_timekeeper_log_id: Id) =>
  postRequest('shift/auto-clock-out-on-next-day', { last_timekeeper_log_id }, { quiet: true }).catch(
    () => undefined,
  );

/** Whether the user has made no event since the waiting ones were sent, nor is just making one. */
async function isIdle() {
  const waiting = await listWaiting();
  return waiting.length === 0 && !isSending() && !isMaking();
}

/** Enough to upload one photo on a slow network. Longer uploads go on, but nobody waits for them. */
const DELIVERY_MS = 20_000;

/**
 * Loads the status after sending all events that are stored on the device, because it depends on them: as long
 * as one is left, the status would be untrue. If a shift was left open on an earlier day, tries to close that
 * first.
 */
async function fetchClockStatus(query: StatusQuery) {
  const run = await attempt(deliverAll, undefined, DELIVERY_MS);
  if (run?.left !== 0) throw new Error('Clocks are still waiting on the device');
  const place = takePlace();
  const reply = await readStatus(query);
  const { need_system_auto_clockout, timekeeper_log } = reply.data ?? {};
  const isLeftOpen = need_system_auto_clockout && timekeeper_log && (await isIdle());
  const closed = isLeftOpen ? await closeEarlierDay(timekeeper_log.id) : undefined;
  return { place, reply: closed?.data ? await readStatus(query) : reply };
}

interface Early {
  readonly getAge: () => number;
  readonly loading: ReturnType<typeof fetchClockStatus>;
}

/** A phone may put the app to sleep between asking and drawing. */
const FRESH_MS = 10_000;
/** What was asked for before the session's first load, which takes it: later ones want to know what is new. */
const early = new WeakMap<object, Early | undefined>();

/**
 * Asks for the status that home loads first, before home is drawn: that would hold up each step until the call.
 * Resolves when the call has left. What waits on the device is left to home, which shows how it is sent.
 */
export async function askEarly() {
  const session = getSession();
  if ((await listWaiting()).length > 0 || early.has(session)) return;
  const loading = fetchClockStatus({ isInitial: true, isShowButton: true });
  loading.catch(() => {}); // Whoever takes it tells the failure.
  early.set(session, { getAge: startStopwatch(), loading });
  await deliverAll();
  await new Promise(resolve => setTimeout(resolve));
}

function takeEarly({ isShowButton }: StatusQuery) {
  const session = getSession();
  const taken = early.get(session);
  early.set(session, undefined);
  return isShowButton && taken && taken.getAge() < FRESH_MS ? taken.loading : undefined;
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
  const isOpen = held?.clock_type === 'clock_out' && held.current_employee_shift;
  if (!isOpen) yield* put(actions.fetchClockedShiftStatusSuccess({}));
  yield* put(actions.outdateClockStatus());
}

export function* fetchClockedShiftStatusWorker({ payload }: Taken<'FETCH_CLOCKED_SHIFT_STATUS_REQUEST'>) {
  const { isInitial, shouldCheckTracking, successCallback, failedCallback } = payload;
  const loading = call(() => takeEarly(payload) ?? fetchClockStatus(payload));
  let loaded: Awaited<ReturnType<typeof fetchClockStatus>>;
  try {
    loaded = yield* isInitial ? loading : behindSpinner(loading);
  } catch (error) {
    yield* forgetStatus();
    yield* put(actions.changeOfflineMode(true, error));
    return failedCallback?.(error);
  }
  const { place, reply } = loaded;
  const data = reply.data ?? {};
  const settings = shouldCheckTracking ? data.clock_setting : undefined;
  if (settings) trackingSettings = settings;
  if (isInitial && data.error_message) tellFailedFace(data.error_message);
  showStatus(place, reply);
  yield* put(actions.changeOfflineMode(false));
  void attempt(() => successCallback?.(reply));
  prepareOfflineClock();
  if (settings) yield* track(data);
}
