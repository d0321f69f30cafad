import { CryptoDigestAlgorithm, digestStringAsync, randomUUID } from 'expo-crypto';
import { Platform } from 'react-native';
import { config } from '../config';
import type { Provider } from './types';

const isCancelled = (error: unknown) =>
  error instanceof Error && 'code' in error && error.code === 'ERR_REQUEST_CANCELED';

export const apple: Provider = {
  isAvailable: () => Platform.OS === 'ios' && !!config.APPLE_SIGN_IN,
  async signIn() {
    const library: typeof import('expo-apple-authentication') = require('expo-apple-authentication');
    const { AppleAuthenticationScope, signInAsync } = library;
    const nonce = randomUUID();
    try {
      const { identityToken } = await signInAsync({
        requestedScopes: [AppleAuthenticationScope.EMAIL, AppleAuthenticationScope.FULL_NAME],
        nonce: await digestStringAsync(CryptoDigestAlgorithm.SHA256, nonce),
      });
      if (!identityToken) throw new Error('Apple Sign-In failed - no identify token returned');
      return { idToken: identityToken, nonce };
    } catch (error) {
      if (isCancelled(error)) return;
      throw error;
    }
  },
};
