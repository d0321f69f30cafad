import { send } from '@/platform/network/http';
import { showBriefMessage } from '../notices';
import { showSessionExpired } from '../notices/serviceAlerts';
import { notify } from '../reporting/crashReporter';
import { EnvironmentConfig } from '../rest/environment';
import { parseJson } from '../rest/parseJson';
import { keepToken, readToken } from './tokenStore';

let apiToken = '';
let refreshToken = '';
let refreshing: Promise<void> | undefined;

export const isSignedIn = () => apiToken !== '';

/** The new token is used at once. Resolves when it has been stored. */
export async function setApiToken(token: string) {
  apiToken = token;
  await keepToken('API_TOKEN', token);
  return token;
}

export async function setRefreshToken(token: string) {
  refreshToken = token;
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

/** Never rejects: if one token can't be removed, the others must still go. */
async function removeTokens() {
  const removed = (['API_TOKEN', 'REFRESH_TOKEN', 'USER_TOKEN'] as const).map(key => keepToken(key, ''));
  await Promise.all(removed.map(one => one.catch(notify)));
}

/** Forgets the tokens in memory only, because the stored ones already belong to another session. */
export function dropTokens() {
  apiToken = '';
  refreshToken = '';
}

export function clearTokens() {
  dropTokens();
  return removeTokens();
}

/** The token for a call; empty when signed out. Renews an expired one first, once for all waiting calls. */
export async function getApiToken() {
  if (hasExpired(apiToken)) {
    refreshing ??= refresh().finally(() => {
      refreshing = undefined;
    });
    await refreshing;
  }
  return apiToken;
}

function hasExpired(token: string) {
  try {
    const [, claims = ''] = token.split('.');
    const text = atob(claims.replaceAll('-', '+').replaceAll('_', '/'));
    const { exp }: { exp?: number } = JSON.parse(text);
    return exp !== undefined && exp < Date.now() / 1000;
  } catch {
    return false;
  }
}

/** Keeps the old token if there is no answer: the service will say whether it still accepts it. */
async function refresh() {
  if (EnvironmentConfig.DEV_MODE !== 'production') showBriefMessage('refreshing TOKEN ...');
  try {
    await renew(2);
  } catch {}
}

interface Renewal {
  readonly error_code?: number;
  readonly data?: { readonly token?: string; readonly refresh_token?: string };
}

async function renew(attempts: number): Promise<void> {
  const old = apiToken;
  const reply = await send({
    method: 'POST',
    url: `${EnvironmentConfig.API_RAZIDAR_URL}auth/token/refresh`,
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ token: old, refresh_token: refreshToken || undefined }),
    timeoutMs: 15_000,
  });
  const { error_code, data } = parseJson(await reply.text()) as Renewal;
  const signedOutMeanwhile = apiToken !== old;
  if (signedOutMeanwhile) return;
  if (error_code !== 0) return attempts > 1 ? renew(attempts - 1) : void showSessionExpired();
  if (data?.token) setApiToken(data.token).catch(notify);
  if (data?.refresh_token) setRefreshToken(data.refresh_token).catch(notify);
}
