import { send } from '@/platform/http';
import { notify } from './crashReporter';
import { EnvironmentConfig } from './environment';
import { showBriefMessage } from './notices';
import { parseJson } from './parseJson';
import { showSessionExpired } from './serviceAlerts';
import { keepToken, readToken } from './tokenStore';

let apiToken = '';
let refreshToken = '';
let refreshing: Promise<void> | undefined;

export const isSignedIn = () => apiToken !== '';

/** Holds the token at once and resolves when it is stored. */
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

/** What the last sign-in left on the device, under the names by which `loginSuccess` takes it. */
export async function readStoredTokens() {
  const [api_token, refresh_token, token] = await Promise.all([
    readToken('API_TOKEN'),
    readToken('REFRESH_TOKEN'),
    readToken('USER_TOKEN'),
  ]);
  return { api_token, refresh_token, token };
}

/** Never rejects: a token that can't be removed must not save the others. */
async function removeTokens() {
  const removed = (['API_TOKEN', 'REFRESH_TOKEN', 'USER_TOKEN'] as const).map(key => keepToken(key, ''));
  await Promise.all(removed.map(one => one.catch(notify)));
}

/** Only the app's own: what the device holds is another session's already. */
export function dropTokens() {
  apiToken = '';
  refreshToken = '';
}

export function clearTokens() {
  dropTokens();
  return removeTokens();
}

/** The token for one call, empty when signed out. An expired one is renewed first, once for all who wait. */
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

/** Leaves the old token in place when there is no answer: the service has the last word on it. */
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
