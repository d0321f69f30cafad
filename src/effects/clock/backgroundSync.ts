import { call, delay, race, take } from 'typed-redux-saga';
import { backgroundTask } from '@/platform/app/backgroundTask';
import { tracking } from '@/platform/position/tracking';
import { isSignedIn } from '@/services/session';
import { actionTypes, type Taken } from '@/state';
import { attempt } from '../attempt';
import { askStatus } from './readStatus';
import { showStatus, takePlace } from './shown';
import { deliverAll } from './sync';
import { trace } from './trace';
import { followShift } from './tracking';

const LONGEST_START_MS = 10_000;

/** Somebody else may have closed the shift, and nobody is followed after work. */
async function lookForEnd() {
  if (!(await tracking.isOn())) return;
  const place = takePlace();
  showStatus(place, { data: await askStatus() });
  await followShift();
}

/** Also runs in offline mode, because it may be the first to reach the service again. */
export function* runBackgroundTask({ taskId }: Taken<'DO_BACKGROUND_TASK'>) {
  if (!taskId) return;
  try {
    // The system may have started the app just for this. This query is the last step of restoring the
    // session.
    if (!isSignedIn()) yield* race([take(actionTypes.QUERY_OFFLINE_DATA_TIMESHEET), delay(LONGEST_START_MS)]);
    trace('backgroundSync');
    const { left } = yield* call(deliverAll);
    if (left.length === 0) yield* call(() => attempt(lookForEnd));
  } finally {
    backgroundTask.finish(taskId);
  }
}
