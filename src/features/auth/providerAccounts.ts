import type { Consent } from '@/platform/signIn/types';
import { AccountRefusal, callAccounts } from '@/services/session/identityToolkit';

/** Exchanges the user's consent at a provider, such as "google.com", for a token that our service accepts. */
export async function enterAccount(providerId: string, { idToken, accessToken, nonce }: Consent) {
  const postBody = new URLSearchParams({
    providerId,
    ...(idToken && { id_token: idToken }),
    ...(accessToken && { access_token: accessToken }),
    ...(nonce && { nonce }),
  });
  const answer = await callAccounts('signInWithIdp', {
    postBody: postBody.toString(),
    // Required, but not used: there is no page to return to.
    requestUri: 'http://localhost',
  });
  if (answer.needConfirmation)
    throw new AccountRefusal('auth/account-exists-with-different-credential', '', answer.email);
  return answer.idToken;
}

/** The ways to sign in with this e-mail address. Empty if the Firebase project is set not to reveal them. */
export async function getSignInMethods(email: string) {
  const { signinMethods = [] } = await callAccounts('createAuthUri', {
    identifier: email,
    continueUri: 'http://localhost',
  });
  return signinMethods;
}
