import { config } from '../config';
import { authorize } from './authorize';
import { getRedirect } from './redirect';
import type { Provider } from './types';

/** Uses the web page: Facebook's library returns no access token on iPhones whose owner refuses tracking. */
export const facebook: Provider = {
  isAvailable: () => !!config.FACEBOOK_APP_ID,
  signIn: () =>
    authorize(
      { authorizationEndpoint: 'https://www.facebook.com/dialog/oauth' },
      {
        clientId: config.FACEBOOK_APP_ID,
        redirectUri: getRedirect(`fb${config.FACEBOOK_APP_ID}://authorize`),
        responseType: 'token',
        usePKCE: false,
        scopes: ['public_profile', 'email'],
        extraParams: { display: 'popup' },
      },
    ),
};
