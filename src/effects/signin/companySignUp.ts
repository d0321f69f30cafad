/*
 * Registers a shop with the service and, separately, asks for an API token over the socket;
 * neither saga uses a reply, so nothing here decides what follows a success.
 */
import { call, put, select } from 'typed-redux-saga';
import { tellFailure } from '@/services/notices/failures';
import { realtimeCall } from '@/services/realtime/hoxlySocket';
import { postRequest } from '@/services/rest/restClient';
import { actions, selectors, type Taken } from '@/state';
import { behindSpinner } from '../behindSpinner';

const registerShop = (fields: object) => postRequest('employee/register-shop', fields);

export function* requestSignUp({ payload }: Taken<'REQUEST_SIGNUP'>) {
  try {
    yield* behindSpinner(call(registerShop, payload));
  } catch (error) {
    tellFailure(error);
    // Reached only after a failure, so that the next try starts with a new captcha.
    yield* put(actions.reloadCaptcha());
  }
}

/** Asks the service, over the realtime connection, for a token for the current workplace. */
export function* getApiToken() {
  // Without an organization the call is still made, with shop_username undefined.
  const organization = yield* select(selectors.getUserOrganization);
  yield* call(realtimeCall, 'getApiToken', { shop_username: organization?.shop_username });
}
