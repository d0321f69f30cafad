import { storage } from '@/platform/storage';
import { secureStorage } from '@/platform/storage/secureStorage';
import { createQueue } from '../queue';
import { notify } from '../reporting/crashReporter';

type TokenKey = 'API_TOKEN' | 'REFRESH_TOKEN' | 'USER_TOKEN';

/** Writes take turns, so that a refresh can't store its token after a logout has removed it. */
const enqueue = createQueue();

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

/** Empty if there is no token. Rejects if it can't be read, as happens while a phone is starting. */
export const readToken = async (key: TokenKey) => (await secureStorage.getItem(key)) ?? (await moveOld(key));

/** Stores a token. An empty one removes what is stored. */
export const keepToken = (key: TokenKey, token: string): Promise<unknown> =>
  enqueue<unknown>(() =>
    token
      ? secureStorage.setItem(key, token)
      : Promise.all([secureStorage.removeItem(key), storage.removeItem(key)]),
  );
