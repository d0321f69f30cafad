import type { AppAction } from './actions';
import { action, slice } from './family';
import type { Id } from './records';
import type { RootState } from './rootReducer';
import { isSameId } from './rows';
import type { TaskBundle, TaskLabel, TaskPrivilege } from './taskRecords';

type ById<T> = Readonly<Record<string, T>>;

export const taskActions = {
  getListBundleRequest: action('GET_LIST_BUNDLE_REQUEST'),
  getListBundleSuccess: action(
    'GET_LIST_BUNDLE_SUCCESS',
    (result: {
      readonly listPermission: ById<TaskPrivilege | undefined>;
      readonly data: readonly TaskBundle[];
    }) => ({ result }),
  ),
  getListLabelRequest: action('GET_LIST_LABEL_REQUEST'),
  getListLabelSuccess: action(
    'GET_LIST_LABEL_SUCCESS',
    (result: { readonly data: ById<readonly TaskLabel[]> }) => ({ result }),
  ),
  addLabelSuccess: action('ADD_LABEL_SUCCESS', (result: TaskLabel) => ({ result })),
  updateLabelSuccess: action('UPDATE_LABEL_SUCCESS', (result: TaskLabel) => ({ result })),
  deleteLabelSuccess: action(
    'DELETE_LABEL_SUCCESS',
    (result: { readonly label_id: Id; readonly bundle_id: Id }) => ({ result }),
  ),
};

/** Records are keyed by the id of their project. */
interface TaskState {
  readonly bundlePermission: ById<TaskPrivilege | undefined> | null;
  readonly taskBundle: readonly TaskBundle[];
  readonly listLabels: ById<readonly TaskLabel[]> | null;
}

const initial: TaskState = {
  bundlePermission: null,
  taskBundle: [],
  listLabels: null,
};

/** Does nothing if no labels are loaded for the project. */
function changeLabels(
  state: TaskState,
  bundle_id: Id,
  change: (labels: readonly TaskLabel[]) => readonly TaskLabel[],
): TaskState {
  const labels = state.listLabels?.[bundle_id];
  return labels ? { ...state, listLabels: { ...state.listLabels, [bundle_id]: change(labels) } } : state;
}

export const task = slice<AppAction>()(initial, {
  GET_LIST_BUNDLE_SUCCESS: (state, { result: { listPermission, data } }) => ({
    ...state,
    bundlePermission: listPermission,
    taskBundle: data,
  }),
  GET_LIST_LABEL_SUCCESS: (state, { result }) => ({ ...state, listLabels: result.data }),
  ADD_LABEL_SUCCESS: (state, { result: label }) => {
    const labels = state.listLabels?.[label.bundle_id] ?? [];
    return { ...state, listLabels: { ...state.listLabels, [label.bundle_id]: [...labels, label] } };
  },
  UPDATE_LABEL_SUCCESS: (state, { result: label }) =>
    changeLabels(state, label.bundle_id, labels =>
      labels.map(held => (isSameId(held.id, label.id) ? label : held)),
    ),
  DELETE_LABEL_SUCCESS: (state, { result: { label_id, bundle_id } }) =>
    changeLabels(state, bundle_id, labels => labels.filter(({ id }) => !isSameId(id, label_id))),
  LOGOUT_SUCCESS: () => initial,
});

export const taskSelectors = {
  getBundlePermission: (state: RootState) => state.task.bundlePermission,
  getTaskBundle: (state: RootState) => state.task.taskBundle,
  getListLabels: (state: RootState) => state.task.listLabels,
};
