import { TurboModuleRegistry } from 'react-native';
import type { PhoneVerification } from './phoneVerification.types';

const load = (): typeof import('@react-native-firebase/auth') => require('@react-native-firebase/auth');

export const phoneVerification: PhoneVerification = {
  // `react-native.config.js` leaves the library out of builds without a Firebase configuration.
  isAvailable: () => TurboModuleRegistry.get('NativeRNFBTurboAuth') !== null,

  verify(phoneNumber, listener) {
    const { getAuth, verifyPhoneNumber } = load();
    let isOpen = true;
    verifyPhoneNumber(getAuth(), phoneNumber).on('state_changed', report => isOpen && listener(report));
    return () => {
      isOpen = false;
    };
  },

  async confirm(verificationId, code) {
    const { getAuth, getIdToken, PhoneAuthProvider, signInWithCredential, signOut } = load();
    const auth = getAuth();
    const { user } = await signInWithCredential(auth, PhoneAuthProvider.credential(verificationId, code));
    const token = await getIdToken(user, true);
    // Only the token is needed. Signing out here saves every logout from having to do so.
    void signOut(auth).catch(() => {});
    return token;
  },
};
