import { call, delay, put } from 'typed-redux-saga';
import { loadScreen } from '@/platform/navigation';
import { storage } from '@/platform/storage';
import { hideModalLockScreen, showModalLockScreen } from '@/services/overlays';
import { StorageKeys } from '@/services/storageKeys';
import { actions } from '@/state';

const MINUTE_MS = 60_000;
let lastTouch = Date.now();

/** Asked at each touch before any control is. It never takes the touch. */
export function noteTouch() {
  lastTouch = Date.now();
  return false;
}

async function readLock() {
  const [isOn, minutes] = await Promise.all([
    storage.getItem(StorageKeys.IS_LOCK_SCREEN),
    storage.getItem(StorageKeys.LOCKSCREEN_MINUTES),
  ]);
  return {
    isOn: isOn === 'true',
    /** Locks whenever the app was left, and never while it is looked at. */
    isImmediate: minutes === 'immediately',
    afterMs: (Number(minutes) || 1) * MINUTE_MS,
  };
}

const getIdleMs = () => Date.now() - lastTouch;

export function* lockWhenIdle() {
  noteTouch();
  const { isOn, isImmediate, afterMs } = yield* call(readLock);
  if (!isOn) return;
  // The app must also lock where it has no network.
  void loadScreen('MODAL_LOCKSCREEN_CONFIRM');
  if (isImmediate) return;
  while (getIdleMs() < afterMs) yield* delay(afterMs - getIdleMs());
  showModalLockScreen();
}

/** Timers stand still in the background, so the time away is counted here, before the next touch. */
export function* lockOnReturn() {
  const idleMs = getIdleMs();
  const { isOn, isImmediate, afterMs } = yield* call(readLock);
  if (isOn && (isImmediate || idleMs >= afterMs)) showModalLockScreen();
}

export function* unlock() {
  hideModalLockScreen();
  yield* put(actions.checkShowLockScreeen());
}
