import type { AppAction } from './actions';
import { action, slice } from './family';
import type { CurrentUser, Organization, OrganizationSetting, Privileges } from './records';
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
  setUserReferrerId: action('SET_USER_REFERRER_ID', (payload: { readonly userReferrerId: string }) => ({
    payload,
  })),
  logout: action('logout'),
  logoutSuccess: action('LOGOUT_SUCCESS'),
};

export interface UserState {
  readonly user?: CurrentUser;
  readonly organization?: Organization;
  readonly userReferrerId: string;
}

const initial: UserState = { userReferrerId: '' };

export const user = slice<AppAction>()(initial, {
  RESTORED: (state, { stored }) => ({ ...state, ...stored.user }),
  SET_USER: (state, { payload }) => ({ ...state, user: payload }),
  SET_USER_ORGANIZATION: (state, { organization }) => ({
    ...state,
    organization,
    user: organization.user,
  }),
  UPDATE_USER_INFO_SUCCESS: (state, { result }) => ({ ...state, user: { ...state.user, ...result } }),
  SET_USER_REFERRER_ID: (state, { payload }) => ({ ...state, userReferrerId: payload.userReferrerId }),
  LOGOUT_SUCCESS: () => initial,
});

export const userSelectors = {
  getUser: (state: RootState) => state.user.user,
  getUserOrganization: (state: RootState) => state.user.organization,
  getUserReferrerId: (state: RootState) => state.user.userReferrerId,
};
