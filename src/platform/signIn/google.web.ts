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
        // To exchange a code for a token, Google wants a secret, which no web page can keep.
        responseType: 'id_token',
        usePKCE: false,
        scopes: ['openid', 'profile', 'email'],
        extraParams: { prompt: 'select_account', nonce: crypto.randomUUID() },
      },
    ),
};
