import { call, delay, race, take } from 'typed-redux-saga';
import { backgroundTask } from '@/platform/app/backgroundTask';
import { isSignedIn } from '@/services/session';
import { actionTypes, type Taken } from '@/state';
import { attempt } from '../attempt';
import { catchUp } from '../tracking/sendTrack';
import { remindOfShifts } from './reminders';
import { deliverAll } from './sync';
import { trace } from './trace';

const LONGEST_START_MS = 10_000;
const LONGEST_SENDING_MS = 20_000;
const LONGEST_REMINDING_MS = 10_000;

/** Also runs in offline mode, because it may be the first to reach the service again. */
export function* runBackgroundTask({ taskId }: Taken<'DO_BACKGROUND_TASK'>) {
  if (!taskId) return;
  try {
    // The system may have started the app just for this. This query is the last step of restoring the
    // session.
    if (!isSignedIn()) yield* race([take(actionTypes.QUERY_OFFLINE_DATA_TIMESHEET), delay(LONGEST_START_MS)]);
    trace('backgroundSync');
    yield* call(deliverAll);
    yield* call(() => attempt(catchUp, undefined, LONGEST_SENDING_MS));
    // Who last opened the app on Friday has to come on Monday.
    yield* race([call(remindOfShifts), delay(LONGEST_REMINDING_MS)]);
  } finally {
    backgroundTask.finish(taskId);
  }
}
