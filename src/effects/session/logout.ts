import { call, put } from 'typed-redux-saga';
import { localNotifications } from '@/platform/localNotifications';
import { secureStorage } from '@/platform/secureStorage';
import { storage } from '@/platform/storage';
import { tracking } from '@/platform/tracking';
import { reset } from '@/services/analytics';
import { gotoPhoneInput } from '@/services/navigation';
import { hideModalLockScreen } from '@/services/overlays';
import { clearTokens } from '@/services/session';
import { StorageKeys } from '@/services/storageKeys';
import { actions } from '@/state';
import { attempt } from '../attempt';

const blanked = [
  StorageKeys.USER,
  StorageKeys.CONTACTS_SYNCED,
  StorageKeys.APP_TOKEN,
  StorageKeys.MANUAL_LOCALE,
  StorageKeys.ONBOARDING_POPUP_OPEN,
  StorageKeys.CLOSE_ONBOARDING_WIDGET,
];
const removed = [
  StorageKeys.STATE,
  StorageKeys.IS_LOCK_SCREEN,
  StorageKeys.IS_LOCK_NOW,
  StorageKeys.LOCKSCREEN_MINUTES,
];

const forgetTracking = async () => {
  if (tracking.isAvailable) await (await import('../clock/tracking')).forgetTracking();
};

/** What ties the device to its user. None waits for another, and none that fails keeps the user signed in. */
const cleanUp: readonly (() => unknown)[] = [
  clearTokens,
  ...blanked.map(key => () => storage.setItem(key, '')),
  ...removed.map(key => () => storage.removeItem(key)),
  () => secureStorage.removeItem(StorageKeys.LOCKSCREEN_PASS),
  () => localNotifications.cancelAll(),
  forgetTracking,
  reset,
];

export function* logout() {
  yield* put(actions.showSpinner());
  yield* put(actions.removeOneSignalTags());
  yield* call(() => Promise.all(cleanUp.map(step => attempt(step))));
  yield* put(actions.logoutSuccess());
  gotoPhoneInput();
  hideModalLockScreen();
  yield* put(actions.hideSpinner());
}
