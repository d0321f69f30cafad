import { takeLatest } from 'typed-redux-saga';
import { setLocale, setLocaleManual } from '@/effects/locale';
import { loginSuccess } from '@/effects/login';
import { logout } from '@/effects/logout';
import { fetchUserOrganization } from '@/effects/organization';
import { getPrivileges } from '@/effects/privileges';
import { addPushTags, removePushTags } from '@/effects/pushTags';
import { loadInitialState } from '@/effects/start';
import { storeAvatarVersion, storeUser } from '@/effects/storedUser';
import { checkForUpdate } from '@/effects/updates';
import { hideSpinner, showSpinner } from '@/services/overlays';
import { later, type Workflows } from './watch';

// Fetched with their first action. What every start needs comes with the store, and so does the logout: it
// must work without a network.
const environment = () => import('@/effects/environment');
const notifications = () => import('@/effects/notifications');
const shop = () => import('@/effects/shop');
const versionCheck = () => import('@/effects/versionCheck');

/** These run whoever is signed in, or nobody. */
export const appWorkflows: Workflows = {
  LOAD_INITIAL_STATE_REQUEST: [takeLatest, loadInitialState],
  SHOW_SPINNER: [takeLatest, ({ msg }) => showSpinner(msg)],
  HIDE_SPINNER: [takeLatest, hideSpinner],
  SET_LOCALE: [takeLatest, setLocale],
  SET_LOCALE_MANUAL: [takeLatest, setLocaleManual],
  AVATAR_UPDATED: [takeLatest, storeAvatarVersion],
  logout: [takeLatest, logout],
  REMOVE_ONESIGNAL_TAGS: [takeLatest, removePushTags],
  CHANGE_DEV_MODE: [takeLatest, later(environment, 'changeDevMode')],
  CHECK_VERION_REQUEST: [takeLatest, later(versionCheck, 'checkVersion')],
  CHECK_CODEPUSH_UPDATE: [takeLatest, checkForUpdate],
};

/** These end with the session. */
export const sessionWorkflows: Workflows = {
  LOGIN_SUCCESS: [takeLatest, loginSuccess],
  FETCH_USER_ORGANIZATION: [takeLatest, fetchUserOrganization],
  GET_PRIVILEGES_REQUEST: [takeLatest, getPrivileges],
  SET_USER: [takeLatest, storeUser],
  ADD_ONESIGNAL_TAGS: [takeLatest, addPushTags],
  GET_SHOP_REQUEST: [takeLatest, later(shop, 'loadShop')],
  GET_ONBOARDING_STEP_REQUEST: [takeLatest, later(shop, 'loadOnboardingSteps')],
  GET_NUMBER_OF_NOTIFICATION: [takeLatest, later(notifications, 'countUnread')],
  GET_DATA_LIST_NOTIFICATION: [takeLatest, later(notifications, 'listNotifications')],
  MARK_NOTIFICATION_AS_READ_UNREAD_SUCCESS: [takeLatest, later(notifications, 'recountUnread')],
  MARK_NOTIFICATION_AS_READ_REQUEST: [takeLatest, later(notifications, 'readOpened')],
  RESET_NOTIFICATION_COUNT: [takeLatest, later(notifications, 'readAll')],
};
