import { takeEvery, takeLatest } from 'typed-redux-saga';
import { showAlert } from '@/effects/alert';
import { lockOnReturn, lockWhenIdle, unlock } from '@/effects/session/appLock';
import { verifyFirebaseToken } from '@/effects/session/enterSession';
import { markRole } from '@/effects/session/identity';
import { loginSuccess } from '@/effects/session/login';
import { logout } from '@/effects/session/logout';
import { fetchUserOrganization } from '@/effects/session/organization';
import { getPrivileges } from '@/effects/session/privileges';
import { addPushTags, removePushTags } from '@/effects/session/pushTags';
import { storeAvatarVersion, storeUser } from '@/effects/session/storedUser';
import { setLocale, setLocaleManual } from '@/effects/start/locale';
import { loadInitialState } from '@/effects/start/start';
import { checkForUpdate } from '@/effects/start/updates';
import { hideSpinner, showSpinner } from '@/services/notices/overlays';
import { later, type Workflows } from './watch';

// These are loaded with their first action. Not so the workflows that every start needs, nor the lock and the
// logout, which must work without a network.
const announcements = () => import('@/effects/work/announcements');
const avatar = () => import('@/effects/work/avatar');
const clock = () => import('@/effects/clock');
const codeCheck = () => import('@/effects/signin/codeCheck');
const codeRequest = () => import('@/effects/signin/codeRequest');
const companySignUp = () => import('@/effects/signin/companySignUp');
const employees = () => import('@/effects/work/employees');
const environment = () => import('@/effects/start/environment');
const firebaseCode = () => import('@/effects/signin/firebaseCode');
const news = () => import('@/effects/work/news');
const notifications = () => import('@/effects/work/notifications');
const profile = () => import('@/effects/session/profile');
const requestTabs = () => import('@/effects/work/requestTabs');
const settings = () => import('@/effects/settings');
const shiftForm = () => import('@/effects/work/shiftForm');
const shiftManagement = () => import('@/effects/work/shiftManagement');
const shiftRegister = () => import('@/effects/work/shiftRegister');
const shop = () => import('@/effects/work/shop');
const tasks = () => import('@/effects/work/tasks');
const userLocation = () => import('@/effects/session/userLocation');
const versionCheck = () => import('@/effects/start/versionCheck');

/** These run whether or not anybody is signed in. */
export const appWorkflows: Workflows = {
  LOAD_INITIAL_STATE_REQUEST: [takeLatest, loadInitialState],
  SHOW_SPINNER: [takeLatest, ({ msg }) => showSpinner(msg)],
  HIDE_SPINNER: [takeLatest, hideSpinner],
  SHOW_MODAL: [takeLatest, showAlert],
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
  SET_USER_ORGANIZATION: [takeLatest, markRole],
  ADD_ONESIGNAL_TAGS: [takeLatest, addPushTags],
  UPDATE_USER_SETTINGS: [takeLatest, later(settings, 'updateUserSettings')],
  PIN_USER_LOCATION: [takeLatest, later(userLocation, 'pinUserLocation')],
  CHECK_SHOW_LOCK_SCREEN: [takeLatest, lockWhenIdle],
  CHECK_IMMEDIATELY_LOCK_SCREEN: [takeLatest, lockOnReturn],
  HIDE_MODAL_LOCK_SCREEN: [takeLatest, unlock],
  GET_SHOP_REQUEST: [takeLatest, later(shop, 'loadShop')],
  GET_ONBOARDING_STEP_REQUEST: [takeLatest, later(shop, 'loadOnboardingSteps')],
  GET_NUMBER_OF_NOTIFICATION: [takeLatest, later(notifications, 'countUnread')],
  GET_DATA_LIST_NOTIFICATION: [takeLatest, later(notifications, 'listNotifications')],
  MARK_NOTIFICATION_AS_READ_UNREAD_SUCCESS: [takeLatest, later(notifications, 'recountUnread')],
  MARK_NOTIFICATION_AS_READ_REQUEST: [takeLatest, later(notifications, 'readOpened')],
  RESET_NOTIFICATION_COUNT: [takeLatest, later(notifications, 'readAll')],

  REGISTER_PHONE_CODE_REQUEST: [takeLatest, later(codeRequest, 'registerPhoneCode')],
  PRE_REGISTER_PHONE_CODE_REQUEST: [takeLatest, later(codeRequest, 'preRegisterPhoneCode')],
  SWITCH_SHOP: [takeLatest, later(codeRequest, 'switchShop')],
  ACTIVE_PHONE_CODE_REQUEST: [takeLatest, later(codeCheck, 'activatePhoneCode')],
  FETCH_REQUEST_FIREBASE_OTP: [takeLatest, later(firebaseCode, 'fetchFirebaseCode')],
  VERIFY_FIREBASE_OTP: [takeLatest, later(firebaseCode, 'verifyFirebaseOtp')],
  VERIFY_FIREBASE_OTPV2: [takeLatest, later(firebaseCode, 'verifyFirebaseOtpV2')],
  VERIFY_FIREBASE_TOKEN: [takeLatest, verifyFirebaseToken],
  REQUEST_SIGNUP: [takeLatest, later(companySignUp, 'requestSignUp')],
  GET_API_TOKEN: [takeLatest, later(companySignUp, 'getApiToken')],

  SAVE_USER_PROFILE_REQUEST: [takeLatest, later(profile, 'saveUserProfile')],
  POST_AVATAR_REQUEST: [takeLatest, later(avatar, 'postAvatar')],
  FETCH_EMPLOYEE_DETAIL_REQUEST: [takeLatest, later(employees, 'loadEmployee')],
  GET_DATA_REQUEST_TABS_REQUEST: [takeLatest, later(requestTabs, 'loadRequestTabs')],

  FETCH_DATA_RULE_DETAIL_REQUEST: [takeLatest, later(news, 'loadRule')],
  FETCH_DATA_LIST_FAQ_REQUEST: [takeLatest, later(news, 'loadHelp')],
  FETCH_DATA_FAQ_DETAIL_REQUEST: [takeLatest, later(news, 'loadHelpArticle')],
  FETCH_ANNOUNCEMENT_LIST_REQUEST: [takeLatest, later(announcements, 'loadAnnouncements')],
  FETCH_ANNOUNCEMENT_CATEGORY_LIST_REQUEST: [takeLatest, later(announcements, 'loadCategories')],
  SEND_ANNOUNCEMENT_FORM_REQUEST: [takeLatest, later(announcements, 'sendAnnouncement')],
  DELETE_ANNOUNCEMENT_REQUEST: [takeLatest, later(announcements, 'deleteAnnouncement')],

  FETCH_CLOCKED_SHIFT_STATUS_REQUEST: [takeEvery, later(clock, 'fetchClockedShiftStatusWorker')],
  CLOCK_SHIFT_REQUEST: [takeLatest, later(clock, 'clockInOutShiftWorker')],
  DO_OFFLINE_TIMESHEET: [takeLatest, later(clock, 'doOfflineTimeSheetWorker')],
  CHANGE_OFFLINE_MODE: [takeLatest, later(clock, 'changeOfflineMode')],
  QUERY_OFFLINE_DATA_TIMESHEET: [takeLatest, later(clock, 'queryOfflineEvents')],
  SYNC_OFFLINE_TIMESHEET: [takeLatest, later(clock, 'syncOfflineEvents')],
  DO_BACKGROUND_TASK: [takeLatest, later(clock, 'runBackgroundTask')],
  FETCH_CURRENT_EMPLOYEE_SHIFT: [takeLatest, later(clock, 'remindOfShifts')],
  REQUEST_EMPLOYEE_CHECKIN: [takeLatest, later(clock, 'employeeCheckInWorker')],
  REQUEST_EMPLOYEE_CHECKOUT: [takeLatest, later(clock, 'employeeCheckOutWorker')],

  FETCH_SHIFT_LIST_REQUEST: [takeLatest, later(shiftManagement, 'loadShiftList')],
  FETCH_WEEKLY_SHIFT_LIST_REQUEST: [takeLatest, later(shiftManagement, 'loadStaff')],
  SHIFT_LIST_CONFIRM_REQUEST: [takeLatest, later(shiftManagement, 'confirmShift')],
  CREATE_SHIFT_FOR_EMPLOYEE_REQUEST: [takeLatest, later(shiftManagement, 'placeEmployees')],
  REJECT_SHIFT_IN_WORKING_DAY_REQUEST: [takeLatest, later(shiftManagement, 'removeEmployee')],
  ADD_SHIFT_REQUEST: [takeLatest, later(shiftForm, 'createShift')],
  UPDATE_SHIFT_REQUEST: [takeLatest, later(shiftForm, 'updateShift')],
  FETCH_DATA_SHIFT_REGISTER_REQUEST: [takeLatest, later(shiftRegister, 'loadOffer')],
  REGISTER_SHIFT_REQUEST: [takeLatest, later(shiftRegister, 'register')],
  REJECT_SHIFT_REQUEST: [takeLatest, later(shiftRegister, 'withdraw')],

  GET_TASK_PERMISSION_REQUEST: [takeLatest, later(tasks, 'loadTaskPermission')],
  GET_LIST_BUNDLE_REQUEST: [takeLatest, later(tasks, 'loadBundles')],
  GET_LIST_LABEL_REQUEST: [takeLatest, later(tasks, 'loadLabels')],
  GET_LIST_FIELDS_REQUEST: [takeLatest, later(tasks, 'loadCustomFields')],
};
