import { call, put, select } from 'typed-redux-saga';
import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { showBriefMessage } from '@/services/notices';
import { ask } from '@/services/notices/ask';
import { explainFailure } from '@/services/notices/failures';
import { actions, type ClockStatus, selectors, type Taken } from '@/state';
import { attempt } from '../attempt';
import { behindSpinner } from '../behindSpinner';
import { loadStatus } from './loadStatus';
import { prepareOfflineClock } from './offlinePrompt';
import { isOvertaken, showStatus, takePlace } from './shown';
import { tellLeft } from './tap';

let told: string | undefined;

/** Tells the user that the workplace's camera has not recognised their face: once, though each status repeats it. */
function tellFailedFace({ shift_name, time }: NonNullable<ClockStatus['error_message']> = {}) {
  const failure = shift_name && time && `${shift_name} ${time}`;
  if (failure && failure !== told) void ask('FACE_NOT_RECOGNISED', { shift_name, time });
  told = failure;
}

/** After a failed load, only an open shift is kept, so that it can still be closed. */
function* forgetStatus() {
  const held = yield* select(selectors.getClockInOutStatus);
  const isOpen = held?.clock_type === 'clock_out' && held.current_employee_shift;
  if (!isOpen) yield* put(actions.fetchClockedShiftStatusSuccess({}));
  yield* put(actions.outdateClockStatus());
}

const tellNotSent = (error?: unknown) =>
  showBriefMessage(`${getIntl().formatMessage(Messages.not_sent)} ${explainFailure(error)}`);

export function* fetchClockedShiftStatusWorker({ payload }: Taken<'FETCH_CLOCKED_SHIFT_STATUS_REQUEST'>) {
  const { isInitial, successCallback, failedCallback } = payload;
  const begun = takePlace();
  // The network may go as soon as the status is there.
  prepareOfflineClock();
  const loading = call(loadStatus, payload);
  let loaded: Awaited<ReturnType<typeof loadStatus>>;
  try {
    loaded = yield* isInitial ? loading : behindSpinner(loading);
  } catch (error) {
    if (!isOvertaken(begun)) yield* forgetStatus();
    yield* put(actions.changeOfflineMode(true, error));
    // Somebody wants to clock, and home may look as before.
    if (!isInitial) tellNotSent(error);
    return failedCallback?.(error);
  }
  const { place, reply, mayChange } = loaded;
  const data = reply.data ?? {};
  if (isInitial) tellFailedFace(data.error_message);
  if (data.clock_type) void tellLeft(data);
  showStatus(place, reply);
  if (mayChange) yield* put(actions.outdateClockStatus());
  if (!isInitial && !data.clock_type) tellNotSent();
  yield* put(actions.changeOfflineMode(false));
  void attempt(() => successCallback?.(reply));
}
