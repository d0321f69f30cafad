/*
 * Loads all task bundles and all task labels and puts them into the store, each list from a single
 * request without a second try.
 */
import { call, put } from 'typed-redux-saga';
import { getRequest, readPage } from '@/services/rest/restClient';
import { actions } from '@/state';

const fetchBundles = () => getRequest('task-bundle/list', { is_all: 1 }, { quiet: true });

export function* loadBundles() {
  const { data } = yield* call(fetchBundles);
  if (!data) return;
  const bundles = readPage(data).items;
  // The permissions are also kept by bundle id, so that one can be looked up without searching the
  // list.
  const listPermission = Object.fromEntries(bundles.map(({ id, permission }) => [id, permission]));
  yield* put(actions.getListBundleSuccess({ listPermission, data: bundles }));
}

/** The labels of all projects, for the store. */
export async function fetchLabels() {
  // A failure rejects here, and the caller does the put; loadLabels is the one that swallows the
  // error.
  const { data } = await getRequest('task-label/list', { is_all: 1 }, { quiet: true });
  const labels = readPage(data).items.map(({ bundle_id, labels }) => [bundle_id, labels]);
  return actions.getListLabelSuccess({ data: Object.fromEntries(labels) });
}

/** Without them, tasks show without labels; who chooses some is told. */
export function* loadLabels() {
  try {
    yield* put(yield* call(fetchLabels));
  } catch {}
}
