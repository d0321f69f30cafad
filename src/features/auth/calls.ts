import { prepareHome } from '@/effects/session/enterSession';
import { showSignInAlert } from '@/effects/signin/signInAlert';
import { type ApiResponse, unAuthPostRequest } from '@/services/rest/restClient';
import { getStore } from '@/services/store';
import { actions, type SignInReply } from '@/state';
import { showEmailNotVerified } from './emails';
import type { Next } from './withSpinner';

export type Fields = Readonly<Record<string, unknown>>;

/** Nobody is signed in yet, so there is no token to send. */
const post = (path: string, body: Fields) => unAuthPostRequest<SignInReply | undefined>(path, body);

export const fetchReply = async (path: string, body: Fields): Promise<SignInReply> =>
  (await post(path, body)).data ?? {};

/** Requests a code or, if the body contains one, checks it. The reply only has `data` if that succeeded. */
export const verify = (body: Fields): Promise<ApiResponse<SignInReply | undefined>> =>
  post('auth/verification', { ...body, stage: 'validate', type: 'login' });

/** The last call of a sign-in. Its reply contains the session. */
export async function signIn(path: string, body: Fields): Promise<Next> {
  prepareHome();
  const reply = await fetchReply(path, { ...body, stage: 'signin' });
  if (reply.email_not_verified) return () => showEmailNotVerified(reply);
  if (!reply.api_token || !reply.organization) return () => showSignInAlert();
  return () => getStore().dispatch(actions.verifyFirebaseToken(reply));
}
