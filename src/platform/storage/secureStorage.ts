import {
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  deleteItemAsync,
  getItemAsync,
  type SecureStoreOptions,
  setItemAsync,
} from 'expo-secure-store';
import { storage } from '.';
import type { KeyValueStore } from './types';

let options: Promise<SecureStoreOptions> | undefined;

/**
 * iOS keeps these values when the app is removed. So each installation has its own place for them: whoever
 * installs the app again must not find somebody signed in.
 */
async function findOptions(): Promise<SecureStoreOptions> {
  let installation = await storage.getItem('INSTALLATION');
  if (!installation) {
    installation = `installation-${Date.now()}`;
    await storage.setItem('INSTALLATION', installation);
  }
  // Background work reads the token while the phone is locked.
  return { keychainService: installation, keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };
}

function getOptions() {
  options ??= findOptions().catch(error => {
    options = undefined;
    throw error;
  });
  return options;
}

export const secureStorage: KeyValueStore = {
  getItem: async key => getItemAsync(key, await getOptions()),
  setItem: async (key, value) => setItemAsync(key, value, await getOptions()),
  removeItem: async key => deleteItemAsync(key, await getOptions()),
};
