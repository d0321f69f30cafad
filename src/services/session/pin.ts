import { createSalt, digest } from '@/platform/storage/digest';
import { secureStorage } from '@/platform/storage/secureStorage';
import { StorageKeys } from '../storageKeys';

/** Stores only a salted digest, never the PIN itself. */
export async function keepPin(pin: string) {
  const salt = createSalt();
  await secureStorage.setItem(StorageKeys.LOCKSCREEN_PASS, `${salt} ${await digest(salt + pin)}`);
}

export async function isPin(entered: string) {
  const kept = await secureStorage.getItem(StorageKeys.LOCKSCREEN_PASS);
  const [salt, pin] = kept?.split(' ') ?? [];
  return salt !== undefined && (await digest(salt + entered)) === pin;
}

export const hasPin = async () => (await secureStorage.getItem(StorageKeys.LOCKSCREEN_PASS)) !== null;
