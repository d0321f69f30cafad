import { send } from '@/platform/network/http';
import { EnvironmentConfig } from '../rest/environment';
import { parseJson } from '../rest/parseJson';

interface Tokens {
  readonly apiToken: string;
  readonly refreshToken: string;
}

interface Renewal {
  readonly error_code?: number;
  readonly data?: { readonly token?: string; readonly refresh_token?: string };
}

/** Any other status comes from something in front of the service, and says nothing about the session. */
const ANSWERED = [200, 400, 401, 403];

/** Returns undefined if the service has refused, and rejects without its answer. */
export async function askForTokens(held: Tokens, attempts = 2): Promise<Tokens | undefined> {
  const reply = await send({
    method: 'POST',
    url: `${EnvironmentConfig.API_RAZIDAR_URL}auth/token/refresh`,
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ token: held.apiToken, refresh_token: held.refreshToken || undefined }),
    timeoutMs: 15_000,
  });
  if (!ANSWERED.includes(reply.status)) throw new Error('Network request failed');
  const answer = parseJson(await reply.text()) as Renewal;
  // Whatever stands in front of the service refuses too, but without its code.
  const { error_code = reply.status === 401 ? 401 : undefined, data = {} } = answer;
  if (error_code === undefined && reply.status !== 200) throw new Error('Network request failed');
  const hasEnded = !held.apiToken;
  if (error_code) return attempts > 1 && !hasEnded ? askForTokens(held, attempts - 1) : undefined;
  return { apiToken: data.token || held.apiToken, refreshToken: data.refresh_token || held.refreshToken };
}
