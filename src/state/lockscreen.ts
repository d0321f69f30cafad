import type { AppAction } from './actions';
import { action, slice } from './family';
import type { RootState } from './rootReducer';

export const lockscreenActions = {
  /** Remembers a new PIN until the user has repeated it. Call it without a PIN to forget it again. */
  changeLockScreenPassword: action('CHANGE_LOCK_SCREEN_PASSWORD', (password: string = '') => ({ password })),
  checkShowLockScreeen: action('CHECK_SHOW_LOCK_SCREEN'),
  checkImmediatelyClockScreen: action('CHECK_IMMEDIATELY_LOCK_SCREEN'),
  hideModalLockScreen: action('HIDE_MODAL_LOCK_SCREEN'),
};

export const lockscreen = slice<AppAction>()(
  { lockScreenPassword: '' },
  {
    CHANGE_LOCK_SCREEN_PASSWORD: (_, { password }) => ({ lockScreenPassword: password }),
    LOGOUT_SUCCESS: () => ({ lockScreenPassword: '' }),
  },
);

export const lockscreenSelectors = {
  getLockScreenPassword: (state: RootState) => state.lockscreen.lockScreenPassword,
};
