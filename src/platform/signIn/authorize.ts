import type { AuthRequestConfig, DiscoveryDocument } from 'expo-auth-session';
import type { Consent } from './types';

/** Asks for consent on the provider's own page, in the browser that the system opens over the app. */
export async function authorize(
  endpoints: DiscoveryDocument,
  config: AuthRequestConfig,
): Promise<Consent | undefined> {
  const { AuthRequest, exchangeCodeAsync } = await import('expo-auth-session');
  const request = new AuthRequest(config);
  const answer = await request.promptAsync(endpoints);
  if (answer.type === 'error' && answer.error?.code !== 'access_denied') throw answer.error;
  if (answer.type !== 'success') return;

  const { code, id_token, access_token } = answer.params;
  if (!code) return { idToken: id_token, accessToken: access_token };
  const { clientId, redirectUri } = config;
  const extraParams = { code_verifier: request.codeVerifier ?? '' };
  return exchangeCodeAsync({ clientId, redirectUri, code, extraParams }, endpoints);
}
