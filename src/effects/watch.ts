import type { Task } from 'redux-saga';
import { call, cancel, fork, race, take } from 'typed-redux-saga';
import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { showBriefMessage } from '@/services/notices';
import { notify } from '@/services/reporting/crashReporter';
import { type AppAction, actionTypes, type Taken } from '@/state';

/** Handles an action, or loads the worker that does. */
// biome-ignore lint/suspicious/noConfusingVoidType: what a plain function returns
type Worker<A> = (action: A) => Generator | Promise<Worker<A> | void> | void;

/** The latest action ends a worker that is still running for an earlier one, or every action has its own. */
type Row<A> = readonly [mode: 'latest' | 'every', worker: Worker<A>];

export type Workflows = { readonly [T in AppAction['type']]?: Row<Taken<T>> };

/**
 * Loads a worker with its first action. Browsers need the network for that: the user is told if it fails, and so is
 * whoever waits for the action.
 */
export const later =
  <M, K extends keyof M, A>(load: () => Promise<M>, name: K, onFailed?: (action: A) => void) =>
  (action: A) =>
    load().then(
      module => module[name],
      error => {
        showBriefMessage(getIntl().formatMessage(Messages.no_network_description));
        onFailed?.(action);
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

/** One loop for all rows, because one for each would cost a noticeable part of the start. */
const starting = (perform: typeof run) =>
  function* (workflows: Workflows) {
    const running = new Map<string, Task>();
    while (true) {
      const action = (yield* take('*')) as AppAction;
      // Each worker only gets the actions of its own row.
      const row = workflows[action.type] as Row<AppAction> | undefined;
      if (!row) continue;
      const [mode, worker] = row;
      const last = running.get(action.type);
      if (mode === 'latest' && last) yield* cancel(last);
      running.set(action.type, yield* fork(perform, worker, action));
    }
  };

export const watch = starting(run);
/** These workers end with the session, so that a late reply can't reach the next user. */
export const watchInSession = starting(runInSession);
