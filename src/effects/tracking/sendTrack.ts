import { tracking } from '@/platform/position/tracking';
import { startStopwatch } from '@/services/dates/stopwatch';
import { notify } from '@/services/reporting/crashReporter';
import { postRequest, RestError } from '@/services/rest/restClient';
import { getSession, isSignedIn } from '@/services/session';
import { getStore } from '@/services/store';
import { selectors } from '@/state';
import { askStatus } from '../clock/readStatus';
import { isOvertaken, showStatus, takePlace } from '../clock/shown';
import { deliverAll } from '../clock/sync';
import { logTracking } from './logTracking';
import { enqueue, readTrack, shortenTrack } from './storedTrack';
import type { TrackerLocation } from './track';
import { getFollowing, updateTracking } from './tracking';

const MIN_SENT = 2;
const MAX_SENT = 100;
/** On the road, there is a position every few seconds. To ask and send with each would cost battery. */
const PAUSE_MS = 60_000;

async function drop(sent: readonly TrackerLocation[]) {
  const track = await readTrack();
  const ids = new Set(sent.map(({ uuid }) => uuid));
  await shortenTrack({ ...track, waiting: track.waiting.filter(({ uuid }) => !ids.has(uuid)) });
}

async function upload({ shiftId, shiftStartTime, shiftEndTime }: TrackerLocation, points: object) {
  const shift = { id: shiftId, start_time: shiftStartTime, end_time: shiftEndTime };
  try {
    await postRequest('employee/employee-tracker-v3', { points, shift }, { quiet: true });
  } catch (error) {
    // Positions that the service refuses must not block those that come after them.
    if (!(error instanceof RestError && error.error_code)) throw error;
    notify(error);
    logTracking(`positions were refused: ${error}`);
  }
}

/** A single position waits for the next one, as long as there will be one. */
async function listWaiting() {
  const { waiting } = await readTrack();
  return waiting.length < MIN_SENT && (await tracking.isOn()) ? [] : waiting;
}

/** The service only accepts the positions of one shift at a time. */
async function sendEach(ids: ReadonlySet<string>): Promise<void> {
  const { waiting } = await readTrack();
  const left = waiting.filter(({ uuid }) => ids.has(uuid));
  const [first] = left;
  if (!first || !isSignedIn()) return;
  const points = left.filter(({ shiftId }) => shiftId === first.shiftId).slice(0, MAX_SENT);
  await upload(first, points);
  await enqueue(() => drop(points));
  await sendEach(ids);
}

/** Asks the service whether the user is still at work, as somebody else may have closed the shift. */
async function lookForEnd() {
  const session = getSession();
  const { isDone } = await deliverAll();
  if (!isDone) throw new Error('Clocks are still waiting on the device');
  const place = takePlace();
  const status = await askStatus();
  if (session !== getSession()) throw new Error('Somebody else has signed in');
  const state = getStore().getState();
  if (isOvertaken(place) && selectors.isClockStatusOutdated(state))
    throw new Error('Somebody has clocked meanwhile');
  const held = selectors.getClockInOutStatus(state);
  const [known, told] = await Promise.all([getFollowing(held), getFollowing(status)]);
  const isSameRecord = String(held?.timekeeper_log?.id) === String(status.timekeeper_log?.id);
  // Home isn't drawn anew for nothing, nor tracking started again.
  if (isSameRecord && known.is === told.is) return;
  showStatus(place, { data: status });
  await updateTracking();
}

/** If nobody can tell whether they were at work, all waits. What comes after the look waits for the next one. */
async function send() {
  const waiting = await listWaiting();
  await lookForEnd();
  await sendEach(new Set(waiting.map(({ uuid }) => uuid)));
}

let sending: Promise<void> | undefined;
/** How long ago the service was last asked. */
let getAge = () => Number.POSITIVE_INFINITY;

function sendPositions() {
  if (sending) return sending;
  getAge = startStopwatch();
  sending = send()
    // What can't be sent now goes later.
    .catch(error => logTracking(`not sent: ${error}`))
    .finally(() => {
      sending = undefined;
    });
  return sending;
}

/** Sends what waits, unless that was last done a moment ago. */
export async function sendDue() {
  const [isOn, waiting] = await Promise.all([tracking.isOn(), listWaiting()]);
  const isDue = sending || getAge() >= PAUSE_MS || !isOn;
  // An odd answer may have taken the status away. As long as there is none, no position is kept.
  const isUnknown = isOn && !selectors.getClockInOutStatus(getStore().getState())?.clock_type;
  if (isDue && (isUnknown || waiting.length > 0)) await sendPositions();
}

/** For when no position comes any more, or none for long. */
export async function catchUp() {
  if ((await tracking.isOn()) || (await listWaiting()).length > 0) await sendPositions();
}
