import { secureStorage } from '@/platform/secureStorage';
import { storage } from '@/platform/storage';
import { notify } from './crashReporter';

type TokenKey = 'API_TOKEN' | 'REFRESH_TOKEN' | 'USER_TOKEN';

let last: Promise<unknown> = Promise.resolve();

/** One after the other: what a refresh writes must not end after the removal by a logout. */
function inTurn<T>(step: () => Promise<T>): Promise<T> {
  const done = last.then(step);
  last = done.catch(() => {});
  return done;
}

/** Earlier versions kept the tokens in plain storage. */
async function moveOld(key: TokenKey) {
  const old = await storage.getItem(key);
  if (!old) return '';
  try {
    await secureStorage.setItem(key, old);
    await storage.removeItem(key);
  } catch (error) {
    notify(error);
  }
  return old;
}

/** Empty when there is none, or it can't be read. */
export async function readToken(key: TokenKey) {
  try {
    return (await secureStorage.getItem(key)) ?? (await moveOld(key));
  } catch (error) {
    notify(error);
    return '';
  }
}

/** An empty token is removed. */
export const keepToken = (key: TokenKey, token: string): Promise<unknown> =>
  inTurn<unknown>(() =>
    token
      ? secureStorage.setItem(key, token)
      : Promise.all([secureStorage.removeItem(key), storage.removeItem(key)]),
  );
