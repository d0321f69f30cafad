import { secureStorage } from '@/platform/secureStorage';
import { storage } from '@/platform/storage';
import { notify } from './crashReporter';
import { createTurns } from './inTurn';

type TokenKey = 'API_TOKEN' | 'REFRESH_TOKEN' | 'USER_TOKEN';

/** What a refresh writes must not end after the removal by a logout. */
const inTurn = createTurns();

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
