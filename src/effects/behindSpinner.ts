import { put } from 'typed-redux-saga';
import { getStore } from '@/services/store';
import { actions } from '@/state';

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
