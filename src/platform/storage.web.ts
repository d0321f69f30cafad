import type { KeyValueStore } from './storage.types';

/** Browsers that keep nothing throw as soon as `localStorage` is named; here that becomes a rejection. */
export const storage: KeyValueStore = {
  getItem: async key => localStorage.getItem(key),
  setItem: async (key, value) => localStorage.setItem(key, value),
  removeItem: async key => localStorage.removeItem(key),
};
