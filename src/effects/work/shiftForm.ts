/*
 * Creates and updates shifts behind a spinner. A reply goes to the store first and then to the
 * caller's `success`. Without one the worker ends early, and `success` isn't called.
 */
import { call, put } from 'typed-redux-saga';
import { endTutorialStep } from '@/services/getStarted';
import { postRequest } from '@/services/rest/restClient';
import { actions, type Taken } from '@/state';
import type { ShiftForm } from '@/state/shiftManagement';
import { behindSpinner, callService, told } from '../answer';
import { attempt } from '../attempt';

function* create({ params, from_started_step }: ShiftForm) {
  const reply = yield* callService(
    () => postRequest('shift/create-shift-and-assign-shift', params),
    told(actions.addShiftFailed),
  );
  // The shift exists by now. If ending the step fails, the reply is still returned, so that the
  // shift counts as made.
  if (reply && from_started_step) yield* call(() => attempt(() => endTutorialStep(2)));
  return reply;
}

export function* createShift({ payload }: Taken<'ADD_SHIFT_REQUEST'>) {
  // The spinner covers both calls of `create`, the shift's and the guide's.
  const reply = yield* behindSpinner(create(payload));
  if (!reply) return;
  yield* put(actions.addShiftSuccess(reply.data));
  payload.success?.(reply.data);
}

export function* updateShift({ payload: { params, success } }: Taken<'UPDATE_SHIFT_REQUEST'>) {
  const reply = yield* behindSpinner(
    callService(
      () => postRequest('shift/update-shift-assignment-with-shift', params),
      told(actions.updateShiftFailed, true),
    ),
  );
  if (!reply) return;
  yield* put(actions.updateShiftSuccess(reply.data));
  success?.(reply.data);
}
