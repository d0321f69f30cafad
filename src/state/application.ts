import { getDeviceLocale } from '@/platform/device/locale';
import type { AppAction } from './actions';
import type { ClockStatus } from './clockRecords';
import { action, slice } from './family';
import type {
  NotificationData,
  NotificationItem,
  OnboardingStep,
  Organization,
  Privileges,
  Shop,
} from './records';
import type { RootState } from './rootReducer';
import type { UserState } from './user';

export const devModes = ['production', 'development', 'staging', 'qa'] as const;
export type DevMode = (typeof devModes)[number];

/** The newest notifications as they were last seen. They show until the service has sent the current ones. */
interface KeptNotifications {
  readonly items?: readonly NotificationItem[];
}

/** The state that is kept across restarts. Any field may be missing: an older version may have stored it. */
export interface StoredState {
  readonly application?: Partial<ApplicationState>;
  readonly user?: Partial<UserState>;
  /** Shown on the home tab until the service has sent the current status. */
  readonly workDays?: {
    readonly clockInOutStatus?: ClockStatus;
    readonly clockSettings?: ClockStatus['clock_setting'];
  };
}

export const applicationActions = {
  restored: action('RESTORED', (stored: StoredState) => ({ stored })),
  loadInitialStateRequest: action('LOAD_INITIAL_STATE_REQUEST'),
  checkVersionRequest: action('CHECK_VERION_REQUEST'),
  setLocale: action('SET_LOCALE', (locale: string) => ({ locale })),
  setLocaleReducer: action('SET_LOCALE_REDUCER', (locale: string) => ({ locale })),
  setLocaleManual: action('SET_LOCALE_MANUAL', (locale: string) => ({ locale })),
  setDialCode: action('SET_DIAL_CODE', (code: string) => ({ code })),
  changeDevMode: action('CHANGE_DEV_MODE', (envDevMode: DevMode) => ({ envDevMode })),
  setDevMode: action('SET_DEV_MODE', (envDevMode: DevMode) => ({ envDevMode })),
  showSpinner: action('SHOW_SPINNER', (msg?: string) => ({ msg })),
  hideSpinner: action('HIDE_SPINNER'),
  checkCodePushUpdate: action('CHECK_CODEPUSH_UPDATE'),
  updateCodePushProgress: action('UPDATE_CODEPUSH_PROGRESS', (progress: number) => ({ progress })),
  changeAvatarVersion: action('AVATAR_UPDATED', (version?: number) => ({ version })),
  addOneSignalTags: action('ADD_ONESIGNAL_TAGS', (user?: Organization) => ({ user })),
  removeOneSignalTags: action('REMOVE_ONESIGNAL_TAGS'),
  getShopRequest: action('GET_SHOP_REQUEST'),
  getShopSuccess: action('GET_SHOP_SUCCESS', (payload: Shop) => ({ payload })),
  getPrivilegesRequest: action(
    'GET_PRIVILEGES_REQUEST',
    (privileges?: Privileges, forceUpdateChange?: boolean) => ({ privileges, forceUpdateChange }),
  ),
  getPrivilegesSuccess: action('GET_PRIVILEGES_SUCCESS', (payload: Privileges) => ({ payload })),
  getOnboardingStep: action('GET_ONBOARDING_STEP_REQUEST', (show = false) => ({ show })),
  getOnboardingStepSuccess: action('GET_ONBOARDING_STEP_SUCCESS', (payload: readonly OnboardingStep[]) => ({
    payload,
  })),
  getNumberOfNotification: action('GET_NUMBER_OF_NOTIFICATION'),
  getNumberOfNotificationSuccess: action('GET_NUMBER_OF_NOTIFICATION_SUCCESS', (payload: number) => ({
    payload,
  })),
  getListDataNotificationSuccess: action(
    'GET_DATA_LIST_NOTIFICATION_SUCCESS',
    (payload: KeptNotifications) => ({ payload }),
  ),
  markNotificationRequest: action('MARK_NOTIFICATION_AS_READ_REQUEST', (payload: NotificationData) => ({
    payload,
  })),
};

interface ApplicationState {
  readonly locale: string;
  readonly dialCodeByLocation: string;
  readonly envDevMode: DevMode;
  readonly shop: Shop;
  readonly privileges?: Privileges;
  readonly numberOfNotification: number;
  readonly listNotification: KeptNotifications;
  readonly onBoardingStep: readonly OnboardingStep[];
}

const initial: ApplicationState = {
  locale: getDeviceLocale().slice(0, 2),
  dialCodeByLocation: '84',
  envDevMode: 'production',
  shop: {},
  numberOfNotification: 0,
  listNotification: {},
  onBoardingStep: [],
};

export const application = slice<AppAction>()(initial, {
  RESTORED: (state, { stored }) => ({ ...state, ...stored.application }),
  SET_LOCALE_REDUCER: (state, { locale }) => ({ ...state, locale }),
  SET_DIAL_CODE: (state, { code }) => ({ ...state, dialCodeByLocation: code }),
  SET_DEV_MODE: (state, { envDevMode }) => ({ ...state, envDevMode }),
  GET_SHOP_SUCCESS: (state, { payload }) => ({ ...state, shop: payload }),
  GET_PRIVILEGES_SUCCESS: (state, { payload }) => ({
    ...state,
    privileges: { ...payload, keys: payload.keys ?? {} },
  }),
  GET_ONBOARDING_STEP_SUCCESS: (state, { payload }) => ({ ...state, onBoardingStep: payload }),
  GET_NUMBER_OF_NOTIFICATION_SUCCESS: (state, { payload }) => ({ ...state, numberOfNotification: payload }),
  GET_DATA_LIST_NOTIFICATION_SUCCESS: (state, { payload }) => ({ ...state, listNotification: payload }),
  LOGOUT_SUCCESS: state => ({
    ...state,
    shop: {},
    privileges: undefined,
    numberOfNotification: 0,
    listNotification: {},
    onBoardingStep: [],
  }),
});

export const codepush = slice<AppAction>()(
  { update_progress: 0 },
  {
    UPDATE_CODEPUSH_PROGRESS: (_, { progress }) => ({ update_progress: progress }),
    LOGOUT_SUCCESS: () => ({ update_progress: 0 }),
  },
);

export const avatar = slice<AppAction>()(
  { avatar_version: 3 },
  {
    AVATAR_UPDATED: ({ avatar_version }, { version }) => ({ avatar_version: version || avatar_version + 1 }),
  },
);

export const applicationSelectors = {
  getLocale: (state: RootState) => state.application.locale,
  getDialCodeByLocation: (state: RootState) => state.application.dialCodeByLocation,
  envDevMode: (state: RootState) => state.application.envDevMode,
  getShop: (state: RootState) => state.application.shop,
  getPrivilege: (state: RootState) => state.application.privileges,
  getNumberOfNotification: (state: RootState) => state.application.numberOfNotification,
  getDataNotification: (state: RootState) => state.application.listNotification,
  getOnBoardingStep: (state: RootState) => state.application.onBoardingStep,
  codePushUpdateProgress: (state: RootState) => state.codepush.update_progress,
  getAvatarVersion: (state: RootState) => state.avatar.avatar_version,
};
