import { prepareHome } from '@/effects/session/enterSession';
import { showSignInAlert } from '@/effects/signin/signInAlert';
import { unAuthPostRequest } from '@/services/rest/restClient';
import { getStore } from '@/services/store';
import { actions, type SignInFields, type SignInReply } from '@/state';
import { showEmailNotVerified } from './emails';
import type { Next } from './withSpinner';

/** Where a sign-in or a sign-up goes on: by e-mail address or phone, or with another account. */
export type SignInPath = `auth/${'signin' | 'signup'}${'-v2' | '/social' | '/azure'}`;

/** Nobody is signed in yet, so there is no token to send. */
export const fetchReply = async (path: SignInPath, body: SignInFields): Promise<SignInReply> =>
  (await unAuthPostRequest(path, body)).data ?? {};

/** Requests a code or, if the body contains one, checks it. The reply only has `data` if that succeeded. */
export const verify = (body: SignInFields) =>
  unAuthPostRequest('auth/verification', { ...body, stage: 'validate', type: 'login' });

/** The last call of a sign-in. Its reply contains the session. */
export async function signIn(path: SignInPath, body: SignInFields): Promise<Next> {
  prepareHome();
  const reply = await fetchReply(path, { ...body, stage: 'signin' });
  if (reply.email_not_verified) return () => showEmailNotVerified(reply);
  if (!reply.api_token || !reply.organization) return () => showSignInAlert();
  return () => getStore().dispatch(actions.verifyFirebaseToken(reply));
}
