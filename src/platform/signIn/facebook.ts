import { config } from '../config';
import { authorize } from './authorize';
import { getRedirect } from './redirect';
import type { Provider } from './types';

/** Uses the web page: Facebook's library returns no access token on iPhones whose owner refuses tracking. */
export const facebook: Provider = {
  isAvailable: () => !!config.FACEBOOK_APP_ID,
  async signIn() {
    const consent = await authorize(
      {
        authorizationEndpoint: 'https://www.facebook.com/dialog/oauth',
        tokenEndpoint: 'https://graph.facebook.com/oauth/access_token',
      },
      {
        clientId: config.FACEBOOK_APP_ID,
        redirectUri: getRedirect(`fb${config.FACEBOOK_APP_ID}://authorize`),
        // Only with `openid` does Facebook exchange the code without a secret.
        scopes: ['openid', 'public_profile', 'email'],
        extraParams: { display: 'popup' },
      },
    );
    return consent && { accessToken: consent.accessToken };
  },
};
