/*
 * Puts text on the phone's clipboard; a failure reaches the caller.
 */
import { setStringAsync } from 'expo-clipboard';

export const clipboard = {
  async copy(text: string) {
    await setStringAsync(text);
  },
};
