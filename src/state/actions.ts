import { applicationActions } from './application';
import { type ActionOf, typesOf } from './family';
import { userActions } from './user';

/** Every creator of every family; names are unique across them. */
export const actions = { ...applicationActions, ...userActions };

export type AppAction = ActionOf<typeof actions>;
/** The action of one type, such as `Taken<'SET_LOCALE'>`. */
export type Taken<T extends AppAction['type']> = Extract<AppAction, { type: T }>;

export const actionTypes = {
  ...typesOf(actions),
  LOGOUT: 'logout',
  /** Not an action: an option of `gotoRoute` that pops to the root of the stack. */
  REMOVE_MIDDLE_SCENE: 'ROUTE_TO_CHAT_AND_REMOVE_THE_MIDDLE',
} as const;
