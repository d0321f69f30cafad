import { tracking } from '@/platform/position/tracking';
import type { TrackedFix } from '@/platform/position/tracking.types';
import { notify } from '@/services/reporting/crashReporter';
import { logFile } from '@/services/reporting/log';
import { postRequest, RestError } from '@/services/rest/restClient';
import { isSignedIn } from '@/services/session';
import { getStore } from '@/services/store';
import { selectors } from '@/state';
import { attempt } from '../attempt';
import { lookForEnd } from './lookForEnd';
import { enqueue, readTrack, storeTrack } from './storedTrack';
import { addFix, type TrackerLocation } from './track';
import { checkFollowing } from './tracking';

const MAX_AGE_MS = 5 * 86_400_000;
/** Android can't read back much more from its storage. */
const MAX_KEPT = 3000;
/** A single position waits for the next one. */
const MIN_SENT = 2;
const MAX_SENT = 100;

const isFresh = ({ timestamp }: TrackerLocation) => Date.now() - Date.parse(timestamp) < MAX_AGE_MS;

async function keep(fixes: readonly TrackedFix[]) {
  const following = await checkFollowing();
  const track = await readTrack();
  if (following.is !== 'on' || !track) return;
  const longer = fixes.reduce((before, fix) => addFix(before, fix, following.shift), track);
  const waiting = longer.waiting.filter(isFresh).slice(-MAX_KEPT);
  await storeTrack({ ...longer, waiting });
  const { debug, logLevel } = selectors.getClockSettings(getStore().getState()) ?? {};
  if (debug || logLevel) void logFile(`tracking: ${fixes.length} came, ${waiting.length} wait`);
}

async function drop(sent: readonly TrackerLocation[]) {
  const track = await readTrack();
  const ids = new Set(sent.map(({ uuid }) => uuid));
  if (track) await storeTrack({ ...track, waiting: track.waiting.filter(({ uuid }) => !ids.has(uuid)) });
}

async function upload({ shiftId, shiftStartTime, shiftEndTime }: TrackerLocation, points: object) {
  const shift = { id: shiftId, start_time: shiftStartTime, end_time: shiftEndTime };
  try {
    await postRequest('employee/employee-tracker-v3', { points, shift }, { quiet: true });
  } catch (error) {
    // Positions that the service refuses must not block those that come after them.
    if (!(error instanceof RestError && error.error_code)) throw error;
    notify(error);
  }
}

async function readWaiting() {
  const { waiting = [] } = (await readTrack()) ?? {};
  return waiting.length < MIN_SENT ? [] : waiting;
}

/** The service only accepts the positions of one shift at a time. */
async function sendWaiting(): Promise<void> {
  const waiting = await readWaiting();
  const [first] = waiting;
  if (!first || !isSignedIn()) return;
  const points = waiting.filter(({ shiftId }) => shiftId === first.shiftId).slice(0, MAX_SENT);
  await upload(first, points);
  await enqueue(() => drop(points));
  await sendWaiting();
}

let sending: Promise<void> | undefined;

/** Sends what waits, except where the user has been after work. What can't be sent goes with the next position. */
function sendPositions() {
  sending ??= lookForEnd()
    .then(sendWaiting)
    .catch(() => {})
    .finally(() => {
      sending = undefined;
    });
  return sending;
}

/** For when no position comes any more, or none for long. */
export async function catchUp() {
  if ((await tracking.isOn()) || (await readWaiting()).length > 0) await sendPositions();
}

const LONGEST_START_MS = 10_000;

/** The system may have started the script just for these positions, and the session is restored later. */
const waitForSession = () =>
  attempt(
    () =>
      new Promise<void>(resolve => {
        const check = () => {
          if (!isSignedIn()) return;
          stop();
          resolve();
        };
        const stop = getStore().subscribe(check);
        check();
      }),
    undefined,
    LONGEST_START_MS,
  );

/** Resolves when there is nothing left to do, because the system then suspends the app. */
export async function trackPositions(fixes: readonly TrackedFix[]) {
  await waitForSession();
  // Whose they are is not known.
  if (!isSignedIn()) return;
  await enqueue(() => keep(fixes));
  if ((await readWaiting()).length > 0) await sendPositions();
}
