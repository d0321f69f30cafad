import { call, put } from 'typed-redux-saga';
import { tellFailure } from '@/services/notices/failures';
import type { ApiResponse } from '@/services/rest/restClient';
import { getStore } from '@/services/store';
import { type AppAction, actions } from '@/state';

type Failed = (error: unknown) => AppAction;

/** For what the user asked for: a failure is also reported to them. Other calls fail silently. */
export const told =
  (failed: Failed, isRepeatable?: boolean): Failed =>
  error => {
    tellFailure(error, isRepeatable);
    return failed(error);
  };

/**
 * Calls the service and returns its reply, or dispatches the failure. Only the call itself can fail here, so
 * an error in a later step never reports an accepted call as failed.
 */
export function* callService<D>(send: () => Promise<ApiResponse<D>>, failed: Failed) {
  try {
    return yield* call(send);
  } catch (error) {
    yield* put(failed(error));
  }
}

/** Shows the spinner during the work, and hides it even if a newer request or a logout cancels the work. */
export function* behindSpinner<T, R>(work: Generator<T, R>) {
  yield* put(actions.showSpinner());
  try {
    return yield* work;
  } finally {
    // Not with `put`: a cancelled workflow that yields here would carry on as if nothing had happened.
    getStore().dispatch(actions.hideSpinner());
  }
}
