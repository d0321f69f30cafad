import { tracking } from '@/platform/position/tracking';
import type { TrackedFix } from '@/platform/position/tracking.types';
import { notify } from '@/services/reporting/crashReporter';
import { logFile } from '@/services/reporting/log';
import { postRequest, RestError } from '@/services/rest/restClient';
import { isSignedIn } from '@/services/session';
import { getStore } from '@/services/store';
import { attempt } from '../attempt';
import { enqueue, readTrack, storeTrack } from './storedTrack';
import { addFix, type TrackerLocation } from './track';

const MAX_AGE_MS = 5 * 86_400_000;
/** Android can't read back much more from its storage. */
const MAX_KEPT = 3000;
/** A single position waits for the next one. */
const MIN_SENT = 2;
const MAX_SENT = 100;

const isFresh = ({ timestamp }: TrackerLocation) => Date.now() - Date.parse(timestamp) < MAX_AGE_MS;

async function keep(fixes: readonly TrackedFix[]) {
  const track = await readTrack();
  // The last ones may come after the end of the shift.
  if (!track || !(await tracking.isOn())) return;
  const longer = fixes.reduce(addFix, track);
  const waiting = longer.waiting.filter(isFresh).slice(-MAX_KEPT);
  await storeTrack({ ...longer, waiting });
  if (track.isLogged) void logFile(`tracking: ${fixes.length} came, ${waiting.length} wait`);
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

/** The service only accepts the positions of one shift at a time. */
async function sendWaiting(): Promise<void> {
  const { waiting = [] } = (await readTrack()) ?? {};
  const [first] = waiting;
  if (!first || waiting.length < MIN_SENT || !isSignedIn()) return;
  const points = waiting.filter(({ shiftId }) => shiftId === first.shiftId).slice(0, MAX_SENT);
  await upload(first, points);
  await enqueue(() => drop(points));
  await sendWaiting();
}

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
  );

let sending: Promise<void> | undefined;

/** Resolves when there is nothing left to do, because the system then suspends the app. */
export async function trackPositions(fixes: readonly TrackedFix[]) {
  await enqueue(() => keep(fixes));
  await waitForSession();
  sending ??= sendWaiting().finally(() => {
    sending = undefined;
  });
  // What could not be sent is sent again with the next position.
  await sending.catch(() => {});
}
