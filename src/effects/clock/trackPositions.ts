import type { TrackedFix } from '@/platform/tracking.types';
import { notify } from '@/services/crashReporter';
import { EnvironmentConfig } from '@/services/environment';
import { logFile } from '@/services/log';
import { postRequest, RestError } from '@/services/restClient';
import { isSignedIn } from '@/services/session';
import { getStore } from '@/services/store';
import { attempt } from '../attempt';
import { inTurn, keepWay, readWay } from './keptWay';
import { lengthen, type TrackerLocation } from './way';

const KEPT_MS = 5 * 86_400_000;
/** Android can't read back much more from its storage. */
const KEPT = 3000;
/** A lone position waits for the next. */
const LEAST = 2;
const MOST = 100;

const isFresh = ({ timestamp }: TrackerLocation) => Date.now() - Date.parse(timestamp) < KEPT_MS;

async function keep(fixes: readonly TrackedFix[]) {
  const way = await readWay();
  if (!way) return;
  const longer = fixes.reduce(lengthen, way);
  const waiting = longer.waiting.filter(isFresh).slice(-KEPT);
  await keepWay({ ...longer, waiting });
  if (way.isLogged) void logFile(`tracking: ${fixes.length} came, ${waiting.length} wait`);
}

async function drop(sent: readonly TrackerLocation[]) {
  const way = await readWay();
  const ids = new Set(sent.map(({ uuid }) => uuid));
  if (way) await keepWay({ ...way, waiting: way.waiting.filter(({ uuid }) => !ids.has(uuid)) });
}

async function upload({ shiftId, shiftStartTime, shiftEndTime }: TrackerLocation, points: object) {
  const shift = { id: shiftId, start_time: shiftStartTime, end_time: shiftEndTime };
  try {
    await postRequest(
      `${EnvironmentConfig.API_RAZIDAR_URL}employee/employee-tracker-v3`,
      { points, shift },
      true,
    );
  } catch (error) {
    // What the service doesn't want must not hold up what comes after it.
    if (!(error instanceof RestError && error.error_code)) throw error;
    notify(error);
  }
}

/** The service takes the positions of one shift at a time. */
async function sendWaiting(): Promise<void> {
  const { waiting = [] } = (await readWay()) ?? {};
  const [first] = waiting;
  if (!first || waiting.length < LEAST || !isSignedIn()) return;
  const points = waiting.filter(({ shiftId }) => shiftId === first.shiftId).slice(0, MOST);
  await upload(first, points);
  await inTurn(() => drop(points));
  await sendWaiting();
}

/** The system may have started the script for these positions alone: the session comes back a little later. */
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

/** Ends when there is no more to do: the system then lets the app sleep. */
export async function trackPositions(fixes: readonly TrackedFix[]) {
  await inTurn(() => keep(fixes));
  await waitForSession();
  sending ??= sendWaiting().finally(() => {
    sending = undefined;
  });
  // What could not be sent goes with the next position.
  await sending.catch(() => {});
}
