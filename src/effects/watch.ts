import { call, race, take, type takeEvery, type takeLatest } from 'typed-redux-saga';
import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { showBriefMessage } from '@/services/notices';
import { notify } from '@/services/reporting/crashReporter';
import { type AppAction, actionTypes, type Taken } from '@/state';

/** Handles an action, or loads the worker that does. */
// biome-ignore lint/suspicious/noConfusingVoidType: what a plain function returns
type Worker<A> = (action: A) => Generator | Promise<Worker<A>> | void;

/** The mode decides what a new action does to a worker that is still running. */
type Row<A> = readonly [mode: typeof takeLatest | typeof takeEvery, worker: Worker<A>];

export type Workflows = { readonly [T in AppAction['type']]?: Row<Taken<T>> };

/** Loads a worker with its first action. Browsers need the network for that: the user is told if it fails. */
export const later =
  <M, K extends keyof M>(load: () => Promise<M>, name: K) =>
  () =>
    load().then(
      module => module[name],
      error => {
        showBriefMessage(getIntl().formatMessage(Messages.no_network_description));
        throw error;
      },
    );

function* run(worker: Worker<AppAction>, action: AppAction): Generator {
  try {
    const fetched = yield* call(worker, action);
    if (typeof fetched === 'function') yield* call(fetched, action);
  } catch (error) {
    notify(error);
  }
}

function* runInSession(worker: Worker<AppAction>, action: AppAction) {
  yield* race([call(run, worker, action), take([actionTypes.LOGOUT, actionTypes.LOGOUT_SUCCESS])]);
}

const starting = (perform: typeof run) =>
  function* (workflows: Workflows) {
    // `Object.entries` loses the types, but each worker only gets the actions of its own row.
    const rows = Object.entries(workflows) as [string, Row<AppAction>][];
    for (const [type, [mode, worker]] of rows) yield* mode(type, perform, worker);
  };

export const watch = starting(run);
/** These workers end with the session, so that a late reply can't reach the next user. */
export const watchInSession = starting(runInSession);
