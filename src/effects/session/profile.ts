/*
 * Saves the profile behind a spinner and, once the service has accepted it, shows the alert,
 * updates the name in the store and calls back, in that order. A failure leaves through
 * tellRefusal, which shows the caller's own alert for a wait and the usual failure message
 * otherwise.
 */
import { call, put, select } from 'typed-redux-saga';
import { tellFailure } from '@/services/notices/failures';
import { postRequest, RestError } from '@/services/rest/restClient';
import { actions, selectors, type Taken } from '@/state';
import { behindSpinner } from '../behindSpinner';

const save = (params: object) =>
  postRequest('/api/user/update', params, {
    host: 'API_URL',
    quiet: true,
  });

interface Refusal {
  readonly error?: string;
  readonly details?: { readonly seconds?: number };
}

/** The seconds to wait, if the service refused because of too many saves. */
async function readWait(failure: unknown) {
  if (!(failure instanceof RestError) || !failure.response) return;
  try {
    // A body that isn't JSON throws here, and the empty catch turns it into undefined, so it is
    // told like other failures.
    const { error, details }: Refusal = JSON.parse(await failure.response.text());
    return error === 'error-too-many-requests' ? details?.seconds : undefined;
  } catch {}
}

function* tellRefusal(failure: unknown, alertConfig?: Taken<'SHOW_MODAL'>['payload']) {
  const seconds = yield* call(readWait, failure);
  // Compared with undefined, so a wait of 0 seconds still gets the caller's alert.
  if (seconds === undefined || !alertConfig) {
    yield* put(actions.saveUserProfileFailed(failure));
    return tellFailure(failure, true);
  }
  const content = alertConfig.content?.replace('[number]', String(seconds));
  yield* put(actions.showModal({ ...alertConfig, content }));
}

export function* saveUserProfile({ payload }: Taken<'SAVE_USER_PROFILE_REQUEST'>) {
  const { params, alertSuccess, alertConfig, callback } = payload;
  let reply: Awaited<ReturnType<typeof save>>;
  try {
    reply = yield* behindSpinner(call(save, params));
  } catch (failure) {
    return yield* tellRefusal(failure, alertConfig);
  }
  yield* put(actions.saveUserProfileSuccess(reply));
  if (alertSuccess) yield* put(actions.showModal(alertSuccess));
  const user = yield* select(selectors.getUser);
  // The rest of the user is kept as stored, and a reply without a name leaves the old one.
  yield* put(actions.setUser({ ...user, name: reply.data?.name ?? user?.name }));
  callback?.();
}
