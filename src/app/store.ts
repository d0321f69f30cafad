import { Platform } from 'react-native';
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { readAhead } from '@/effects/start/start';
import { watch, watchInSession } from '@/effects/watch';
import { EnvironmentConfig } from '@/services/rest/environment';
import { type AppStore, setStore } from '@/services/store';
import { actions, rootReducer } from '@/state';
import { devModes } from '@/state/application';
import { restoreState, waitForUnlock } from './persistence';
import { appWorkflows, sessionWorkflows } from './workflows';

/** Called once, when the app starts. The first screen opens as soon as the stored state has been restored. */
export function configureStore(): AppStore {
  const workflows = createSagaMiddleware();
  const store = createStore(rootReducer, undefined, applyMiddleware(workflows));
  setStore(store);
  workflows.run(watch, appWorkflows);
  workflows.run(watchInSession, sessionWorkflows);
  void waitForUnlock()
    .then(() => Promise.all([restoreState(store), readAhead()]))
    .then(() => openFirstScreen(store));
  return store;
}

function openFirstScreen({ dispatch, getState }: AppStore) {
  const { envDevMode } = getState().application;
  if (devModes.includes(envDevMode)) EnvironmentConfig.DEV_MODE = envDevMode;
  dispatch(actions.loadInitialStateRequest());
  // A browser always runs the newest version.
  if (Platform.OS !== 'web') dispatch(actions.checkVersionRequest());
}
