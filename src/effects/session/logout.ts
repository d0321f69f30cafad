import { call, put } from 'typed-redux-saga';
import { localNotifications } from '@/platform/notifications/localNotifications';
import { tracking } from '@/platform/position/tracking';
import { storage } from '@/platform/storage';
import { secureStorage } from '@/platform/storage/secureStorage';
import { forgetFormats } from '@/services/dates/formats';
import { discardIdentityPhotos } from '@/services/files/identityPhotos';
import { forgetSteps } from '@/services/getStarted';
import { closeScreens, gotoPhoneInput } from '@/services/navigation';
import { hideModalLockScreen, leaveDialogs } from '@/services/notices/overlays';
import { reset } from '@/services/reporting/analytics';
import { setUser } from '@/services/reporting/crashReporter';
import { clearTokens } from '@/services/session';
import { StorageKeys } from '@/services/storageKeys';
import type { AppStore } from '@/services/store';
import { actions, selectors } from '@/state';
import { attempt } from '../attempt';

const blanked = [
  StorageKeys.USER,
  StorageKeys.CONTACTS_SYNCED,
  StorageKeys.APP_TOKEN,
  StorageKeys.MANUAL_LOCALE,
  StorageKeys.ONBOARDING_POPUP_OPEN,
  StorageKeys.CLOSE_ONBOARDING_WIDGET,
];
const lock = [StorageKeys.IS_LOCK_SCREEN, StorageKeys.IS_LOCK_NOW, StorageKeys.LOCKSCREEN_MINUTES];

const forgetTracking = async () => {
  if (tracking.isAvailable) await (await import('../tracking/tracking')).forgetTracking();
};

type Steps = readonly (() => unknown)[];

/** Runs all steps at once. If one fails, the others and whatever follows still go on. */
const perform = (steps: Steps) => Promise.all(steps.map(step => attempt(step)));

/** Removes what belongs to a session in one workplace. */
const clearWorkplace: Steps = [
  clearTokens,
  leaveDialogs,
  () => storage.removeItem(StorageKeys.STATE),
  () => storage.removeItem(StorageKeys.FOUNDING),
  () => localNotifications.cancelAll(),
  forgetSteps,
  forgetFormats,
  forgetTracking,
  discardIdentityPhotos,
];

const clearLock: Steps = [
  ...lock.map(key => () => storage.removeItem(key)),
  () => secureStorage.removeItem(StorageKeys.LOCKSCREEN_PASS),
  () => secureStorage.removeItem(StorageKeys.WRONG_PINS),
];
export const forgetLock = () => perform(clearLock);

/** Removes what ties the device to its user. */
const clearUser: Steps = [
  ...blanked.map(key => () => storage.setItem(key, '')),
  ...clearLock,
  reset,
  () => setUser(''),
];

/**
 * Clears the device before a session in another workplace replaces this one, so that nobody can clock in for
 * the former user if the app is killed in between.
 */
export async function leaveWorkplace({ dispatch, getState }: AppStore) {
  if (!selectors.getUserOrganization(getState())) return;
  closeScreens();
  const cleared = perform(clearWorkplace);
  dispatch(actions.logoutSuccess());
  await cleared;
}

export function* logout() {
  yield* put(actions.showSpinner());
  yield* put(actions.removeOneSignalTags());
  yield* call(() => perform([...clearWorkplace, ...clearUser]));
  yield* put(actions.logoutSuccess());
  gotoPhoneInput();
  hideModalLockScreen();
  yield* put(actions.hideSpinner());
}
