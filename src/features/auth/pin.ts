import { createSalt, digest } from '@/platform/storage/digest';
import { secureStorage } from '@/platform/storage/secureStorage';
import { notify } from '@/services/reporting/crashReporter';
import { StorageKeys } from '@/services/storageKeys';

export const PIN_LENGTH = 4;

const FREE_TRIES = 4;
const FIRST_PAUSE_MS = 30_000;
const LONGEST_PAUSE_MS = 5 * 60_000;

/** The last try, or the start of the app: a restart begins a pause again, and a changed clock doesn't end it. */
let triedAt = performance.now();
/** Doubles with each try since the start: the owner mustn't wait long for what others have typed before. */
let longestMs = FIRST_PAUSE_MS;

const countWrong = async () => Number(await secureStorage.getItem(StorageKeys.WRONG_PINS));

/** Stores only a salted digest, never the PIN itself. */
export async function keepPin(pin: string) {
  const salt = createSalt();
  await secureStorage.setItem(StorageKeys.LOCKSCREEN_PASS, `${salt} ${await digest(salt + pin)}`);
}

function pauseAfter(wrong: number) {
  const more = wrong - FREE_TRIES;
  const pause = more > 0 ? Math.min(FIRST_PAUSE_MS * 2 ** (more - 1), longestMs) : 0;
  return Math.max(0, triedAt + pause - performance.now());
}

/** The milliseconds until another PIN counts. They grow with each wrong one. */
export const getPinPause = async () => pauseAfter(await countWrong());

/** Also false during a pause. */
export async function isPin(entered: string) {
  // A slow phone must not need so long that the right one counts for wrong.
  const [wrong, kept] = await Promise.all([countWrong(), secureStorage.getItem(StorageKeys.LOCKSCREEN_PASS)]);
  if (pauseAfter(wrong) > 0) return false;
  // Counted before the answer is known: whoever closes the app in between gets no further try.
  await secureStorage.setItem(StorageKeys.WRONG_PINS, String(wrong + 1)).catch(notify);
  triedAt = performance.now();
  longestMs = Math.min(2 * longestMs, LONGEST_PAUSE_MS);
  const [salt, pin] = kept?.split(' ') ?? [];
  const isRight = salt !== undefined && (await digest(salt + entered)) === pin;
  if (isRight) await secureStorage.removeItem(StorageKeys.WRONG_PINS).catch(notify);
  return isRight;
}
