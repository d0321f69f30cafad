import { waitFor } from '@testing-library/react-native';
import type { AppStore } from '@/services/store';
import { type AppAction, actions, type RootState, selectors } from '@/state';
import { useStandIn } from '../../../tests/standIn';
import { startSignedIn } from '../../../tests/startSignedIn';

useStandIn();
let store: AppStore;
beforeAll(async () => {
  store = await startSignedIn('manager');
});

test.each<[string, AppAction, (state: RootState) => unknown, object]>([
  [
    'an employee',
    actions.fetchEmployeeDetailRequest({ employee: { id: 5003 } }),
    selectors.getEmployeeDetail,
    { id: 5003, branch: 'Đà Nẵng' },
  ],
  [
    'the rights on a task',
    actions.getTaskPermissionRequest({ task_id: 6013 }),
    selectors.getTaskPermission,
    { 6013: { 'delete-task': 1 } },
  ],
  [
    'the projects, and the rights in each',
    actions.getListBundleRequest(),
    state => state.task,
    { taskBundle: [{ id: 701 }, { id: 702 }], bundlePermission: { 701: { 'create-task': 1 }, 702: {} } },
  ],
  [
    'the labels of each project',
    actions.getListLabelRequest(),
    selectors.getListLabels,
    { 701: [{ name: 'Gấp' }, { name: 'Chờ nhà cung cấp' }], private: [{ name: 'Cá nhân' }] },
  ],
  [
    'the fields of a project',
    actions.getListFieldsRequest({ bundle_id: 701 }),
    selectors.getListFields,
    { 701: [{ key: 'priority_id' }, { key: 'number' }, { key: 'dropdown' }, { key: 'text' }] },
  ],
])('%s', async (_, request, read, expected) => {
  store.dispatch(request);
  await waitFor(() => expect(read(store.getState())).toMatchObject(expected));
});
