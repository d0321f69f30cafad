import { accountActions } from './account';
import { alertActions } from './alert';
import { applicationActions } from './application';
import { authenticateActions } from './authenticate';
import { clockingActions } from './clocking';
import { type ActionOf, typesOf } from './family';
import { lockscreenActions } from './lockscreen';
import { phoneRegistrationActions } from './phoneRegistration';
import { taskActions } from './tasks';
import { userActions } from './user';

/** All action creators. Names must be unique across the families, or one would replace the other. */
export const actions = {
  ...accountActions,
  ...alertActions,
  ...applicationActions,
  ...authenticateActions,
  ...clockingActions,
  ...lockscreenActions,
  ...phoneRegistrationActions,
  ...taskActions,
  ...userActions,
};

export type AppAction = ActionOf<typeof actions>;
/** The action with this type: `Taken<'SET_LOCALE'>` is what the workflow for `SET_LOCALE` takes. */
export type Taken<T extends AppAction['type']> = Extract<AppAction, { type: T }>;

export const actionTypes = {
  ...typesOf(actions),
  LOGOUT: 'logout',
} as const;
