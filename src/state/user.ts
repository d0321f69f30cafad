import type { AppAction } from './actions';
import { action, slice } from './family';
import type { CurrentUser, Id, Organization, OrganizationSetting, Privileges } from './records';
import type { RootState } from './rootReducer';

export interface LoginSuccessPayload {
  readonly api_token: string;
  readonly refresh_token?: string;
  readonly token?: string;
  /** Opens the home tabs. Called at most once, when the user's rights are known or have failed to load. */
  readonly callback?: (privileges?: Privileges) => void;
  readonly is_registered?: boolean;
  readonly remoteOrganization?: Organization;
  readonly remotePrivileges?: Privileges;
}

export const userActions = {
  setUser: action('SET_USER', (payload?: CurrentUser) => ({ payload })),
  setUserOrganization: action('SET_USER_ORGANIZATION', (organization: Organization) => ({ organization })),
  loginSuccess: action('LOGIN_SUCCESS', (payload: LoginSuccessPayload) => ({ payload })),
  fetchUserOrganization: action('FETCH_USER_ORGANIZATION'),
  updateUserInfoSuccess: action('UPDATE_USER_INFO_SUCCESS', (result: Partial<CurrentUser>) => ({ result })),
  updateUserSettings: action(
    'UPDATE_USER_SETTINGS',
    (payload: OrganizationSetting & { readonly cb?: (saved: object, failed?: boolean) => void }) => ({
      payload,
    }),
  ),
  changeSmartInOutSetting: action('CHANGE_SMART_INOUT_SETTING', (value: boolean) => ({ value })),
  toggleShareLocationSetting: action('TOGGLE_SHARE_LOCATION_SETTING'),
  pinUserLocation: action(
    'PIN_USER_LOCATION',
    (payload: { readonly location: object; readonly employee_shift_id: Id }) => ({ payload }),
  ),
  pinUserLocationSuccessed: action(
    'PIN_USER_LOCATION_SUCCESSED',
    (result: { readonly location: object; readonly employee_shift_id: Id }) => ({ result }),
  ),
  setUserReferrerId: action('SET_USER_REFERRER_ID', (payload: { readonly userReferrerId: string }) => ({
    payload,
  })),
  logout: action('logout', (payload: { readonly isForce?: boolean } = {}) => ({ payload })),
  logoutSuccess: action('LOGOUT_SUCCESS'),
};

export interface UserState {
  readonly user?: CurrentUser;
  readonly token: string;
  readonly smart_in_out_setting: boolean;
  readonly setting_watch_location: boolean;
  readonly staffPosition?: unknown;
  readonly businessModelData?: unknown;
  readonly organization?: Organization;
  readonly userReferrerId: string;
}

const initial: UserState = {
  token: '',
  smart_in_out_setting: false,
  setting_watch_location: false,
  userReferrerId: '',
};

export const user = slice<AppAction>()(initial, {
  RESTORED: (state, { stored }) => ({ ...state, ...stored.user }),
  SET_USER: (state, { payload }) => ({ ...state, user: payload }),
  SET_USER_ORGANIZATION: (state, { organization }) => ({
    ...state,
    organization,
    user: organization.user,
  }),
  UPDATE_USER_INFO_SUCCESS: (state, { result }) => ({ ...state, user: { ...state.user, ...result } }),
  CHANGE_SMART_INOUT_SETTING: (state, { value }) => ({ ...state, smart_in_out_setting: value }),
  TOGGLE_SHARE_LOCATION_SETTING: state => ({
    ...state,
    setting_watch_location: !state.setting_watch_location,
  }),
  SET_USER_REFERRER_ID: (state, { payload }) => ({ ...state, userReferrerId: payload.userReferrerId }),
  LOGOUT_SUCCESS: () => initial,
});

const setting = (state: RootState) => state.user.organization?.setting;

export const userSelectors = {
  getUser: (state: RootState) => state.user.user,
  getUserOrganization: (state: RootState) => state.user.organization,
  getToken: (state: RootState) => state.user.token,
  getUserStaffPosition: (state: RootState) => state.user.staffPosition,
  getUserBusiness: (state: RootState) => state.user.businessModelData,
  getSmartInOutSetting: (state: RootState) => state.user.smart_in_out_setting,
  getSettingWatchLocation: (state: RootState) => state.user.setting_watch_location,
  getUserReferrerId: (state: RootState) => state.user.userReferrerId,
  getClockInNotificationSetting: (state: RootState) => setting(state)?.clock_in_notification,
  getClockOutNotificationSetting: (state: RootState) => setting(state)?.clock_out_notification,
  getClockInLateNotificationSetting: (state: RootState) => setting(state)?.late_clock_in_notification,
  getOverClockOutNotificationSetting: (state: RootState) => setting(state)?.over_clock_out_notification,
};
