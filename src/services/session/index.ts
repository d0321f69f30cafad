import { actions } from '@/state';
import { showBriefMessage } from '../notices';
import { showSessionExpired } from '../notices/serviceAlerts';
import { notify } from '../reporting/crashReporter';
import { EnvironmentConfig } from '../rest/environment';
import { getStore } from '../store';
import { askForTokens } from './renewal';
import { hasExpired, ownerOf } from './tokenClaims';
import { keepToken, readToken } from './tokenStore';

/** Lasts from one sign-in to the next, even if the same person comes back. */
interface Session {
  apiToken: string;
  refreshToken: string;
  /** The one request that all calls wait for. After a refusal it stays, and so ends the session. */
  renewal?: Promise<boolean>;
  /** The device's clock is so far ahead that even a new token seems to have expired. */
  isClockAhead?: boolean;
}

let session: Session = { apiToken: '', refreshToken: '' };
let isAbandoned = false;

/** Compare it with that of an earlier moment to find out whether the session is still the same. */
export const getSession = (): Readonly<Session> => session;

export const isSignedIn = () => session.apiToken !== '';

/** The new token is used at once. Resolves when it has been stored. */
export async function setApiToken(token: string) {
  session.apiToken = token;
  await keepToken('API_TOKEN', token);
  return token;
}

export async function setRefreshToken(token: string) {
  session.refreshToken = token;
  await keepToken('REFRESH_TOKEN', token);
  return token;
}

/** The tokens that the last sign-in stored on the device, named as `loginSuccess` expects them. */
export async function readStoredTokens() {
  const [api_token, refresh_token, token] = await Promise.all([
    readToken('API_TOKEN'),
    readToken('REFRESH_TOKEN'),
    readToken('USER_TOKEN'),
  ]);
  return { api_token, refresh_token, token };
}

/** Forgets the tokens in memory only, because the stored ones already belong to another session. */
function dropTokens() {
  Object.assign(session, { apiToken: '', refreshToken: '' });
  session = { apiToken: '', refreshToken: '' };
}

/** Never rejects: if one token can't be removed, the others must still go. */
export async function clearTokens() {
  dropTokens();
  const removed = (['API_TOKEN', 'REFRESH_TOKEN', 'USER_TOKEN'] as const).map(key => keepToken(key, ''));
  await Promise.all(removed.map(one => one.catch(notify)));
}

/**
 * Uses the tokens at once, and stores them. The same token only continues the session. Returns false in a
 * browser tab that is about to restart.
 */
export function beginSession(api_token: string, refresh_token = '') {
  if (isAbandoned) return false;
  if (api_token !== session.apiToken) dropTokens();
  setApiToken(api_token).catch(notify);
  if (refresh_token) setRefreshToken(refresh_token).catch(notify);
  return true;
}

/** For a browser tab that restarts, because another one has ended its session. */
export function abandonSession() {
  isAbandoned = true;
  dropTokens();
}

/**
 * Another browser tab has changed the stored tokens. Uses them if they are for the same user and workplace, and
 * returns false if they are not. Only what is stored by now counts: two tabs may have signed in at once.
 */
export async function followOtherTab() {
  const { api_token, refresh_token } = await readStoredTokens();
  if (!isSignedIn() || ownerOf(api_token) !== ownerOf(session.apiToken)) return false;
  session.apiToken = api_token;
  session.refreshToken = refresh_token || session.refreshToken;
  return true;
}

/** The token for a call; empty when signed out. Renews an expired one first. */
export async function getApiToken() {
  const own = session;
  // Without an answer the old token is used: the device's clock may be wrong.
  if (!own.isClockAhead && hasExpired(own.apiToken)) await renewToken(own.apiToken).catch(() => {});
  return own.apiToken;
}

/**
 * Resolves to true once there is a newer token than this one, and to false if the service refuses to renew it:
 * the user has then been told that the session is over. Rejects if there is no answer.
 */
export async function renewToken(token: string) {
  const own = session;
  if (own.apiToken !== token) return true;
  own.renewal ??= renew(own);
  return own.renewal;
}

async function renew(own: Session) {
  const { apiToken } = own;
  if (EnvironmentConfig.DEV_MODE !== 'production') showBriefMessage('refreshing TOKEN ...');
  const renewed = await askForTokens(own).catch(error => {
    own.renewal = undefined;
    throw error;
  });
  // Another tab may have been faster, and the service then refuses this one.
  if (!renewed) await followOtherTab().catch(notify);
  const isOver = own !== session;
  if (isOver) return false;
  if (!renewed && own.apiToken === apiToken) {
    await showSessionExpired();
    if (own === session) getStore().dispatch(actions.logout());
    return false;
  }
  own.renewal = undefined;
  if (!renewed) return true;
  own.isClockAhead = hasExpired(renewed.apiToken);
  setApiToken(renewed.apiToken).catch(notify);
  if (renewed.refreshToken) setRefreshToken(renewed.refreshToken).catch(notify);
  return true;
}
