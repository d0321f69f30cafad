import type { Store } from 'redux';
import type { AppAction, RootState } from '@/state';

export type AppStore = Store<RootState, AppAction>;

let store: AppStore;

/** Called once, when the store is made, before anything calls `getStore`. */
export const setStore = (made: AppStore) => {
  store = made;
};
export const getStore = () => store;
