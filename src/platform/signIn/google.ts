import { Platform } from 'react-native';
import { config } from '../config';
import { authorize } from './authorize';
import type { Consent, Provider } from './types';

/** Lets the person choose among the accounts of their Android phone. */
async function choose(): Promise<Consent | undefined> {
  const library: typeof import('@react-native-google-signin/google-signin') = require('@react-native-google-signin/google-signin');
  const { GoogleSignin, isErrorWithCode, statusCodes } = library;
  GoogleSignin.configure({ webClientId: config.FIREBASE_CLIENT_ID });
  try {
    await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true });
    const { data } = await GoogleSignin.signIn();
    return data?.idToken ? { idToken: data.idToken } : undefined;
  } catch (error) {
    // The system has told of missing Play services itself, and the other sign-in is still being shown.
    const known: readonly string[] = [statusCodes.PLAY_SERVICES_NOT_AVAILABLE, statusCodes.IN_PROGRESS];
    if (isErrorWithCode(error) && known.includes(error.code)) return;
    throw error;
  } finally {
    // Or the next sign-in would take the same account without asking.
    await GoogleSignin.signOut().catch(() => {});
  }
}

/** iPhones know no accounts of Google's: its own library opens this page too. */
const ask = () =>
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
    ? { isAvailable: () => !!config.FIREBASE_CLIENT_ID, signIn: choose }
    : { isAvailable: () => !!config.GOOGLE_IOS_CLIENT_ID, signIn: ask };
