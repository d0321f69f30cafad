import type { AppAction } from './actions';
import { action, slice } from './family';
import type { RootState } from './rootReducer';

export const authenticateActions = {
  changeAuthenticateTab: action('CHANGE_AUTHENTICATE_TAB', (payload: string) => ({ payload })),
  reloadCaptcha: action('RELOAD_CAPTCHA'),
};

interface AuthenticateState {
  readonly current_tab?: string;
  readonly captcha_version?: number;
  readonly currentScene?: string;
}

const initial: AuthenticateState = { current_tab: 'signin', captcha_version: 1, currentScene: '' };

export const authenticate = slice<AppAction>()(initial, {
  CHANGE_AUTHENTICATE_TAB: (state, { payload }) => ({ ...state, current_tab: payload }),
  RELOAD_CAPTCHA: state => ({ ...state, captcha_version: (state.captcha_version ?? 0) + 1 }),
  SAVE_USER_PROFILE_SUCCESS: () => ({}),
});

export const authenticateSelectors = {
  getCurrentAuthenticateTab: (state: RootState) => state.authenticate.current_tab,
  getCaptchaVersion: (state: RootState) => state.authenticate.captcha_version,
  getCurrentScene: (state: RootState) => state.authenticate.currentScene,
};
