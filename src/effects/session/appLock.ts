import { call, delay, put } from 'typed-redux-saga';
import { loadScreen } from '@/platform/navigation';
import { storage } from '@/platform/storage';
import { getIdleMs, noteUse } from '@/services/device/use';
import { hideModalLockScreen, showModalLockScreen } from '@/services/notices/overlays';
import { StorageKeys } from '@/services/storageKeys';
import { actions } from '@/state';

const MINUTE_MS = 60_000;

async function readLock() {
  const [isOn, minutes] = await Promise.all([
    storage.getItem(StorageKeys.IS_LOCK_SCREEN),
    storage.getItem(StorageKeys.LOCKSCREEN_MINUTES),
  ]);
  return {
    isOn: isOn === 'true',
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
