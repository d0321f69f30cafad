/*
 * Checks that the requests for projects and for labels fill the store. Each row gives the action,
 * how to read its result, and what the result must contain.
 */
import { waitFor } from '@testing-library/react-native';
import type { AppStore } from '@/services/store';
import { type AppAction, actions, type RootState, selectors } from '@/state';
import { useStandIn } from '../../../tests/standIn';
import { startSignedIn } from '../../../tests/startSignedIn';

useStandIn();
let store: AppStore;
// The rows can share one session, because each reads a different part of the state.
beforeAll(async () => {
  store = await startSignedIn('manager');
});

test.each<[string, AppAction, (state: RootState) => unknown, object]>([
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
])('%s', async (_, request, read, expected) => {
  store.dispatch(request);
  // Objects may have further properties, but a list must have exactly as many entries as expected.
  await waitFor(() => expect(read(store.getState())).toMatchObject(expected));
});
