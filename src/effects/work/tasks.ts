import { call, put } from 'typed-redux-saga';
import { EnvironmentConfig } from '@/services/rest/environment';
import { getRequest } from '@/services/rest/restClient';
import {
  actions,
  type Id,
  type TaskBundle,
  type TaskCustomField,
  type TaskLabel,
  type TaskPrivilege,
} from '@/state';
import { answer, callService } from '../answer';

type Items<T> = { readonly items: T } | undefined;
type LabelsOfBundle = { readonly bundle_id: Id; readonly labels: readonly TaskLabel[] };

export const loadTaskPermission = answer(
  ({ task_id }: { readonly task_id: Id }) =>
    getRequest<Items<TaskPrivilege>>(`${EnvironmentConfig.API_RAZIDAR_URL}task/user-permission`, { task_id }),
  (data, { task_id }) => data && actions.getTaskPermissionSuccess({ task_id, data: data.items }),
  actions.getTaskPermissionFailed,
);

export const loadCustomFields = answer(
  ({ bundle_id }: { readonly bundle_id: Id }) =>
    getRequest<readonly TaskCustomField[] | undefined>(
      `${EnvironmentConfig.API_RAZIDAR_URL}task-field/list`,
      { bundle_id },
    ),
  (data, { bundle_id }) => (data?.length ? actions.getListFieldsSuccess({ bundle_id, data }) : undefined),
  actions.getListFieldsFailed,
);

const fetchBundles = () =>
  getRequest<Items<readonly TaskBundle[]>>(
    `${EnvironmentConfig.API_RAZIDAR_URL}task-bundle/list`,
    { is_all: 1 },
    true,
  );

export function* loadBundles() {
  const { data } = yield* call(fetchBundles);
  if (!data) return;
  const listPermission = Object.fromEntries(data.items.map(({ id, permission }) => [id, permission]));
  yield* put(actions.getListBundleSuccess({ listPermission, data: data.items }));
}

const fetchLabels = () =>
  getRequest<Items<readonly LabelsOfBundle[]>>(`${EnvironmentConfig.API_RAZIDAR_URL}task-label/list`, {
    is_all: 1,
  });

export function* loadLabels() {
  const reply = yield* callService(fetchLabels, actions.getListLabelFailed);
  if (!reply?.data) return;
  const labels = reply.data.items.map(({ bundle_id, labels }) => [bundle_id, labels]);
  yield* put(actions.getListLabelSuccess({ data: Object.fromEntries(labels) }));
}
