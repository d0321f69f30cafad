import { config } from '../config';
import { authorize } from './authorize';
import { getRedirect } from './redirect';
import type { Provider } from './types';

export const azure: Provider = {
  isAvailable: () => !!config.AZURE_CLIENT_ID,
  signIn: () =>
    authorize(
      { authorizationEndpoint: config.AZURE_AUTH_ENDPOINT, tokenEndpoint: config.AZURE_TOKEN_ENDPOINT },
      {
        clientId: config.AZURE_CLIENT_ID,
        redirectUri: getRedirect(config.OAUTH_REDIRECT_URL),
        scopes: ['openid', 'profile', 'email', 'offline_access'],
        extraParams: { prompt: 'select_account' },
      },
    ),
};
