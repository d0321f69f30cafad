import type { Consent } from '@/platform/signIn/types';
import { AccountRefusal, callAccounts } from './identityToolkit';

/** Gives the token by which our service knows the person who agreed at a provider such as "google.com". */
export async function enterAccount(providerId: string, { idToken, accessToken, nonce }: Consent) {
  const postBody = new URLSearchParams({
    providerId,
    ...(idToken && { id_token: idToken }),
    ...(accessToken && { access_token: accessToken }),
    ...(nonce && { nonce }),
  });
  const answer = await callAccounts('signInWithIdp', {
    postBody: postBody.toString(),
    // Asked for, and of no use without a page to lead back to.
    requestUri: 'http://localhost',
  });
  if (answer.needConfirmation)
    throw new AccountRefusal('auth/account-exists-with-different-credential', '', answer.email);
  return answer.idToken;
}

/** By which ways an address is known; none when the project keeps that to itself. */
export async function getSignInMethods(email: string) {
  const { signinMethods = [] } = await callAccounts('createAuthUri', {
    identifier: email,
    continueUri: 'http://localhost',
  });
  return signinMethods;
}
