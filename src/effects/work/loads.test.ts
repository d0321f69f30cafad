import { waitFor } from '@testing-library/react-native';
import type { AppStore } from '@/services/store';
import { type AppAction, actions, type RootState, selectors } from '@/state';
import { useStandIn } from '../../../tests/standIn';
import { startSignedIn } from '../../../tests/startSignedIn';

const service = useStandIn();
let store: AppStore;
beforeAll(async () => {
  store = await startSignedIn('manager');
});

const week = { week: '7-2024', first_day: '2024-02-12' };
const morning = { name: 'Ca sáng', working_day: '2024-02-12', start_time: '2024-02-12 07:00:00' };

test.each<[string, AppAction, (state: RootState) => unknown, object]>([
  [
    'an employee',
    actions.fetchEmployeeDetailRequest({ employee: { id: 5003 } }),
    selectors.getEmployeeDetail,
    { id: 5003, branch: 'Đà Nẵng' },
  ],
  [
    'the rights on a task',
    actions.getTaskPermissionRequest({ task_id: 9 }),
    selectors.getTaskPermission,
    { 9: { 'delete-task': 1 } },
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
    { 701: [{ key: 'priority_id' }, { key: 'number' }] },
  ],
  [
    'the shifts of a week',
    actions.fetchShiftListRequest({ ...week, type: 'register-shift' }),
    state => selectors.getShiftList(state)?.CA_SANG?.[0],
    morning,
  ],
  [
    'the staff of a shift',
    actions.fetchWeeklyShiftListRequest({ ...week, shift: 'CA_SANG' }),
    state => selectors.getWeeklyShiftList(state)?.['7-2024']?.CA_SANG?.[0],
    { ...morning, employees: [], data: [] },
  ],
  [
    'the shifts to register for, by day',
    actions.fetchDataShiftRegisterRequest({
      region_id: '',
      branch_id: 12,
      week_of_year: 7,
      year: 2024,
      first_day: week.first_day,
    }),
    state => selectors.getListShifts(state)['2024-02-12'],
    [morning, { name: 'Ca chiều' }, { name: 'Ca tối' }],
  ],
])('%s', async (_, request, read, expected) => {
  store.dispatch(request);
  await waitFor(() => expect(read(store.getState())).toMatchObject(expected));
});

test('the tabs of the requests, by a filter with lists', async () => {
  const filter = { from_date: '2024-03-01', department_ids: [4, 9] };
  store.dispatch(actions.getDataRequestTabsRequest(filter));
  await waitFor(() => expect(selectors.getRequestTabs(store.getState())).toMatchObject([{}, {}, {}, {}]));
  expect((await service.calls()).at(-1)?.query).toEqual({
    from_date: '2024-03-01',
    'department_ids[0]': '4',
    'department_ids[1]': '9',
  });
});
