import { Platform } from 'react-native';
import { config } from '../config';
import { authorize } from './authorize';
import type { Consent, Provider } from './types';

/** Lets the user choose one of the accounts on their Android phone. */
async function chooseAccount(): Promise<Consent | undefined> {
  const library: typeof import('@react-native-google-signin/google-signin') = require('@react-native-google-signin/google-signin');
  const { GoogleSignin, isErrorWithCode, statusCodes } = library;
  GoogleSignin.configure({ webClientId: config.FIREBASE_CLIENT_ID });
  try {
    await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true });
    const { data } = await GoogleSignin.signIn();
    return data ? { idToken: data.idToken ?? undefined } : undefined;
  } catch (error) {
    // The system itself reports missing Play services; or another sign-in is still open.
    const known: readonly string[] = [statusCodes.PLAY_SERVICES_NOT_AVAILABLE, statusCodes.IN_PROGRESS];
    if (isErrorWithCode(error) && known.includes(error.code)) return;
    throw error;
  } finally {
    // Otherwise the next sign-in would use the same account without asking.
    await GoogleSignin.signOut().catch(() => {});
  }
}

/** iPhones have no list of Google accounts. Google's library would open this page too. */
const askOnPage = () =>
  authorize(
    {
      authorizationEndpoint: 'https://accounts.google.com/o/oauth2/v2/auth',
      tokenEndpoint: 'https://oauth2.googleapis.com/token',
    },
    {
      clientId: config.GOOGLE_IOS_CLIENT_ID,
      redirectUri: `${config.GOOGLE_IOS_CLIENT_ID.split('.').reverse().join('.')}:/signed-in`,
      scopes: ['openid', 'profile', 'email'],
      extraParams: { prompt: 'select_account' },
    },
  );

export const google: Provider =
  Platform.OS === 'android'
    ? { isAvailable: () => !!config.FIREBASE_CLIENT_ID, signIn: chooseAccount }
    : { isAvailable: () => !!config.GOOGLE_IOS_CLIENT_ID, signIn: askOnPage };
