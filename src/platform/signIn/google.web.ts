import { randomUUID } from 'expo-crypto';
import { config } from '../config';
import { authorize } from './authorize';
import { getRedirect } from './redirect';
import type { Provider } from './types';

export const google: Provider = {
  isAvailable: () => !!config.FIREBASE_CLIENT_ID,
  signIn: () =>
    authorize(
      { authorizationEndpoint: 'https://accounts.google.com/o/oauth2/v2/auth' },
      {
        clientId: config.FIREBASE_CLIENT_ID,
        redirectUri: getRedirect(''),
        // Google exchanges a code only for a secret, which no page can keep.
        responseType: 'id_token',
        usePKCE: false,
        scopes: ['openid', 'profile', 'email'],
        extraParams: { prompt: 'select_account', nonce: randomUUID() },
      },
    ),
};
