import { call, put, select } from 'typed-redux-saga';
import { tellFailure } from '@/services/failures';
import type { ApiResponse } from '@/services/restClient';
import { getStore } from '@/services/store';
import { type AppAction, actions, type RootState } from '@/state';

type Failed = (error: unknown) => AppAction;

/** For what the user has asked for: the failure is told, too. A load fails without a word of its own. */
export const told =
  (failed: Failed, isRepeatable?: boolean): Failed =>
  error => {
    tellFailure(error, isRepeatable);
    return failed(error);
  };

/** Gives the reply, or puts the failure. Nothing that comes after it makes an accepted call a failed one. */
export function* ask<D>(send: () => Promise<ApiResponse<D>>, failed: Failed) {
  try {
    return yield* call(send);
  } catch (error) {
    yield* put(failed(error));
  }
}

/** The road of most workflows: ask the service, and put what came of it. */
export const answer = <P, D>(
  send: (payload: P, state: RootState) => Promise<ApiResponse<D>>,
  success: (data: D, payload: P) => AppAction | undefined,
  failed: Failed,
) =>
  function* ({ payload }: { readonly payload: P }) {
    const state = yield* select((now: RootState) => now);
    const reply = yield* ask(() => send(payload, state), failed);
    const outcome = reply && success(reply.data, payload);
    if (outcome) yield* put(outcome);
  };

/** The spinner goes however the work ends, also when a newer request or a logout ends it. */
export function* behindSpinner<T, R>(work: Generator<T, R>) {
  yield* put(actions.showSpinner());
  try {
    return yield* work;
  } finally {
    // A cancelled workflow that yields here would go on behind it as if nothing had happened.
    getStore().dispatch(actions.hideSpinner());
  }
}
