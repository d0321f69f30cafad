import { call, put } from 'typed-redux-saga';
import { getRequest, readPage } from '@/services/rest/restClient';
import { actions, type Id, type TaskBundle, type TaskLabel } from '@/state';

type LabelsOfBundle = { readonly bundle_id: Id; readonly labels: readonly TaskLabel[] };

const fetchBundles = () => getRequest<unknown>('task-bundle/list', { is_all: 1 }, { quiet: true });

export function* loadBundles() {
  const { data } = yield* call(fetchBundles);
  if (!data) return;
  const bundles = readPage<TaskBundle>(data).items;
  const listPermission = Object.fromEntries(bundles.map(({ id, permission }) => [id, permission]));
  yield* put(actions.getListBundleSuccess({ listPermission, data: bundles }));
}

/** The labels of all projects, for the store. */
export async function fetchLabels() {
  const { data } = await getRequest<unknown>('task-label/list', { is_all: 1 }, { quiet: true });
  const labels = readPage<LabelsOfBundle>(data).items.map(({ bundle_id, labels }) => [bundle_id, labels]);
  return actions.getListLabelSuccess({ data: Object.fromEntries(labels) });
}

/** Without them, tasks show without labels; who chooses some is told. */
export function* loadLabels() {
  try {
    yield* put(yield* call(fetchLabels));
  } catch {}
}
