/*
 * Writes the user and the avatar version to storage as strings.
 */
import { call, select } from 'typed-redux-saga';
import { storage } from '@/platform/storage';
import { StorageKeys } from '@/services/storageKeys';
import { selectors, type Taken } from '@/state';

export function* storeUser({ payload }: Taken<'SET_USER'>) {
  // JSON.stringify leaves out keys that are undefined, so apiToken isn't stored; without a payload
  // an empty string replaces the record.
  const record = payload ? JSON.stringify({ ...payload, apiToken: undefined }) : '';
  yield* call(() => storage.setItem(StorageKeys.USER, record));
}

export function* storeAvatarVersion() {
  const version = yield* select(selectors.getAvatarVersion);
  yield* call(() => storage.setItem(StorageKeys.AVATAR_VERSION, String(version)));
}
