import { put, select, take } from 'typed-redux-saga';
import { EnvironmentConfig } from '@/services/rest/environment';
import { actions, actionTypes, selectors, type Taken } from '@/state';

/** A session is only valid in one environment, so a signed-in user is signed out first. */
export function* changeDevMode({ envDevMode }: Taken<'CHANGE_DEV_MODE'>) {
  if (yield* select(selectors.getUser)) yield* put(actions.logout());
  while (yield* select(selectors.getUser)) yield* take(actionTypes.LOGOUT_SUCCESS);
  yield* put(actions.setDevMode(envDevMode));
  EnvironmentConfig.DEV_MODE = envDevMode;
}
