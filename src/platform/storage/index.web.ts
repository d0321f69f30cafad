import type { KeyValueStore } from './types';

/** Where storage is turned off, any use of `localStorage` throws. `async` turns that into a rejection. */
export const storage: KeyValueStore = {
  getItem: async key => localStorage.getItem(key),
  setItem: async (key, value) => localStorage.setItem(key, value),
  removeItem: async key => localStorage.removeItem(key),
};
