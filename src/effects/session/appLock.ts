import { call, delay, put } from 'typed-redux-saga';
import { loadScreen } from '@/platform/navigation';
import { storage } from '@/platform/storage';
import { secureStorage } from '@/platform/storage/secureStorage';
import { getIdleMs, noteUse } from '@/services/device/use';
import { hideModalLockScreen, showModalLockScreen } from '@/services/notices/overlays';
import { StorageKeys } from '@/services/storageKeys';
import { actions } from '@/state';
import { attempt } from '../attempt';

const MINUTE_MS = 60_000;

/** The lock is only on with a PIN that opens it. If one of the two can't be read, the other one decides. */
export async function readLock() {
  const [isWanted, pin, minutes] = await Promise.all([
    attempt(() => storage.getItem(StorageKeys.IS_LOCK_SCREEN)),
    attempt(() => secureStorage.getItem(StorageKeys.LOCKSCREEN_PASS)),
    attempt(() => storage.getItem(StorageKeys.LOCKSCREEN_MINUTES)),
  ]);
  const hasPin = pin !== null;
  return {
    isOn: hasPin && (isWanted === undefined ? !!pin : isWanted === 'true'),
    hasPin,
    minutes: minutes ?? '1',
    /** Locks whenever the user leaves the app, but never while they are in it. */
    isImmediate: minutes === 'immediately',
    afterMs: (Number(minutes) || 1) * MINUTE_MS,
  };
}

export function* lockWhenIdle() {
  noteUse();
  const { isOn, isImmediate, afterMs } = yield* call(readLock);
  if (!isOn) return;
  // Loaded now, because the app must also be able to lock without a network.
  void loadScreen('MODAL_LOCKSCREEN_CONFIRM');
  if (isImmediate) return;
  while (getIdleMs() < afterMs) yield* delay(afterMs - getIdleMs());
  showModalLockScreen();
}

/** Timers stop in the background, so the time away is measured here, before the next touch resets it. */
export function* lockOnReturn() {
  const idleMs = getIdleMs();
  const { isOn, isImmediate, afterMs } = yield* call(readLock);
  if (isOn && (isImmediate || idleMs >= afterMs)) showModalLockScreen();
}

export function* unlock() {
  hideModalLockScreen();
  yield* put(actions.checkShowLockScreeen());
}
