import type { AppAction } from './actions';
import type { AlertRequest } from './alert';
import { action, slice } from './family';
import type { Id } from './records';
import type { RootState } from './rootReducer';

interface NewAvatar {
  readonly user_id: Id;
  readonly path: string;
  /** The picture's MIME type, such as "image/jpeg". */
  readonly type: string;
  /** Shown if the picture can't be sent, with the reason as its content. */
  readonly alertModalProps: AlertRequest;
}

export const accountActions = {
  postAvatarRequest: action('POST_AVATAR_REQUEST', (data: NewAvatar, callback?: () => void) => ({
    data,
    callback,
  })),
  setSecutityCenterComponentId: action('SET_SECURITY_CENTER_COMPONENT_ID', (payload: string) => ({
    payload,
  })),
};

interface AccountState {
  readonly SECURITY_CENTER_COMPONENT_ID?: string;
}

const initial: AccountState = {};

export const account = slice<AppAction>()(initial, {
  SET_SECURITY_CENTER_COMPONENT_ID: (state, { payload }) => ({
    ...state,
    SECURITY_CENTER_COMPONENT_ID: payload,
  }),
  LOGOUT_SUCCESS: () => initial,
});

export const accountSelectors = {
  getSecurityCenterComponentId: (state: RootState) => state.account.SECURITY_CENTER_COMPONENT_ID,
};
