import { call, delay, race, take } from 'typed-redux-saga';
import { backgroundTask } from '@/platform/app/backgroundTask';
import { isSignedIn } from '@/services/session';
import { actionTypes, type Taken } from '@/state';
import { deliverAll } from './offlineSync';
import { trace } from './trace';

const LONGEST_START_MS = 10_000;

/** Also runs in offline mode, because it may be the first to reach the service again. */
export function* runBackgroundTask({ taskId }: Taken<'DO_BACKGROUND_TASK'>) {
  if (!taskId) return;
  try {
    // The system may have started the app just for this. This query is the last step of restoring the
    // session.
    if (!isSignedIn()) yield* race([take(actionTypes.QUERY_OFFLINE_DATA_TIMESHEET), delay(LONGEST_START_MS)]);
    trace('backgroundSync');
    yield* call(deliverAll);
  } finally {
    backgroundTask.finish(taskId);
  }
}
