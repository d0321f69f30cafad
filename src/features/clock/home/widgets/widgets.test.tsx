import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { getShown } from '@/platform/navigation';
import { storage } from '@/platform/storage';
import { hoxlySocket } from '@/services/realtime/hoxlySocket';
import type { AppStore } from '@/services/store';
import { actions, selectors, type TimeSheetData } from '@/state';
import { IntlProvider } from '@/ui/intl';
import type { SignIn } from '../../../../../dev/service/signIns';
import { useStandIn } from '../../../../../tests/standIn';
import { openedScreen, registerBlank } from '../../../../../tests/startApp';
import { startSignedIn } from '../../../../../tests/startSignedIn';
import type { Widget, WidgetProps } from './homeWidgets';
import { Widgets } from './Widgets';

const service = useStandIn();
const user = userEvent.setup();

const WEEK = 'GET shift/detail-employee-payroll';
const REQUESTS = 'GET request/employee-shift-request-tabs';
const WORKING = 'GET /timesheet/api/v1/employee/who-is-working-total';
const STEPS = 'GET shop/onboarding-steps';

let store: AppStore;

async function signIn(who: SignIn) {
  store = await startSignedIn(who);
  store.dispatch(actions.getPrivilegesRequest());
  await waitFor(() => expect(selectors.getPrivilege(store.getState())).toBeDefined());
}

/** Renders the widgets of one place, on a Wednesday. Returns a function that changes their props. */
function show(place: Widget['place'], first: Partial<WidgetProps> = {}) {
  const organization = selectors.getUserOrganization(store.getState());
  if (!organization) throw new Error('Nobody is signed in');
  const draw = (given: Partial<WidgetProps>) => (
    <Provider store={store}>
      <IntlProvider>
        <Widgets place={place} organization={organization} today="2026-11-25" reloadCount={0} {...given} />
      </IntlProvider>
    </Provider>
  );
  const { rerender } = render(draw(first));
  return (given: Partial<WidgetProps>) => rerender(draw(given));
}

const press = (name: string | RegExp) => user.press(screen.getByRole('button', { name }));

beforeAll(() =>
  registerBlank(
    'WORK_DAYS',
    'REQUEST_LIST',
    'TAB_IN_OUT_HISTORY',
    'SALARY_ADVANCE_INFORMATION',
    'TAB_REGISTER_SHIFT',
    'TAB_SHIFT_MANAGEMENT',
    'ACTIVE_EMPLOYEE_LIST',
    'OFFLINE_TIMESHEET_LIST',
    'TAB_EMPLOYEES',
  ),
);

test('the week ends on Sunday, also in English', async () => {
  await signIn('employee');
  show('aboveClock', { today: '2026-11-29' });
  await screen.findByRole('button', { name: 'Monday 23' });
  const [call] = await service.calls(WEEK);
  expect(call?.query).toMatchObject({ last_day: '2026-11-29', user_id: '1001', shop_id: '1' });
});

test('a day tells the states of its shifts, and opens the calendar there', async () => {
  await signIn('employee');
  const late = { status: { name: 'Đi muộn', color: '#FFCB76' } };
  const shifts = { '2026-11-24 00:00:00': { 1: late, 2: late, 3: {} }, '2026-11-25': [] };
  await service.next(WEEK, { body: { data: { shifts } } });
  show('aboveClock');
  await screen.findByRole('button', { name: 'Tuesday 24, Đi muộn' });
  await press('Wednesday 25');
  expect(openedScreen()).toMatchObject({ name: 'WORK_DAYS', props: { date: '2026-11-25' } });
  await press('Roster');
  expect(openedScreen()).toEqual({ name: 'WORK_DAYS', props: {} });
});

test('shortcuts show to those who hold their right, and count the requests', async () => {
  await signIn('manager');
  const data = [
    { key: 'all', hash: 'all', name: 'Tất cả', number_of_request: 20 },
    { key: '0', hash: 'waiting', name: 'Chờ duyệt', number_of_request: 12 },
    { key: '1', hash: 'approved' },
  ];
  await service.next(REQUESTS, { body: { data } });
  const change = show('page');
  await screen.findByLabelText('Chờ duyệt: 12');
  expect(screen.getByLabelText('Approved: 0')).toBeTruthy();
  expect(screen.queryByLabelText(/Tất cả/)).toBeNull();
  expect((await service.calls(REQUESTS))[0]?.query).toMatchObject({ from_date: '2026-10-26' });

  await press('Scheduling');
  expect(openedScreen()).toEqual({ name: 'TAB_SHIFT_MANAGEMENT', props: {} });
  await press('Time tracking');
  expect(openedScreen()).toEqual({ name: 'TAB_IN_OUT_HISTORY', props: {} });

  await service.next(REQUESTS, { status: 500 });
  change({ reloadCount: 1 });
  await screen.findByRole('button', { name: 'Retry: Tools' });
  expect(screen.getByLabelText('Chờ duyệt: 12')).toBeTruthy();

  await act(async () => {
    store.dispatch(actions.getPrivilegesSuccess({ keys: { RegisterShiftButton: 1 } }));
  });
  expect(screen.getByRole('button', { name: 'Register shift' })).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Salary advance' })).toBeNull();
});

test('numbers that could not be loaded are no zeros, and can be asked for again', async () => {
  await signIn('manager');
  await service.next(WORKING, { status: 500 });
  show('page');
  await screen.findByRole('button', { name: 'Retry: Who is working?' });
  expect(screen.getByLabelText('Clocked in: –')).toBeTruthy();

  const totals = { on_working: 12_345, not_working: 3 };
  await service.next(WORKING, { body: { data: totals } });
  await press('Retry: Who is working?');
  await screen.findByLabelText('Clocked in: 12,345');
  await press('Tardiness: 0');
  expect(openedScreen()).toEqual({
    name: 'ACTIVE_EMPLOYEE_LIST',
    props: { tabData: totals, tabKey: 'late_working' },
  });
});

test('a late reply doesn’t take the place of a newer one', async () => {
  await signIn('manager');
  await service.next(WORKING, { body: { data: { on_working: 1 } }, delay: 300 });
  await service.next(WORKING, { body: { data: { on_working: 2 } } });
  const change = show('page');
  await waitFor(async () => expect(await service.calls(WORKING)).toHaveLength(1));
  change({ reloadCount: 1 });
  await screen.findByLabelText('Clocked in: 2');
  await act(() => new Promise(resolve => setTimeout(resolve, 400)));
  expect(screen.getByLabelText('Clocked in: 2')).toBeTruthy();
});

describe('the first steps of a workplace', () => {
  const steps = (isDone: number) => [
    { code: 'ADD_NEW_EMPLOYEE', title: 'Thêm nhân viên', is_done: 1 },
    { code: 'BROWSE_JOB_REQUEST', title: 'Duyệt yêu cầu', is_done: isDone },
  ];
  const open = async () => {
    await service.next(STEPS, { body: { data: steps(0) } });
    await signIn('manager');
    show('page');
    await screen.findByText('1/2 tasks done');
  };

  test('lead to where they are taken, and mark the way', async () => {
    await open();
    await press('Duyệt yêu cầu');
    expect(openedScreen()).toEqual({ name: 'REQUEST_LIST', props: {} });
    expect(await storage.getItem('BROWSE_JOB_REQUEST')).toBe('1');
  });

  test('are read again after a notice, stay meanwhile, and go with the last one', async () => {
    await open();
    hoxlySocket.connect();
    hoxlySocket.registOnApiChange(5002);
    await service.next(STEPS, { body: { data: steps(1) }, delay: 200 });
    await waitFor(async () =>
      expect(await service.tell('5002/subscription-api-change', { sub_name: 'any' })).toBe(1),
    );
    await waitFor(async () => expect(await service.calls(STEPS)).toHaveLength(2));
    expect(screen.getByText('1/2 tasks done')).toBeTruthy();
    await waitFor(() => expect(screen.queryByText(/tasks done/)).not.toBeOnTheScreen());
  });

  test('are for those who set it up', async () => {
    await service.next(STEPS, { body: { data: steps(0) } });
    await signIn('employee');
    show('page');
    await waitFor(() => expect(selectors.getOnBoardingStep(store.getState())).toHaveLength(2));
    expect(screen.queryByText(/tasks done/)).toBeNull();
  });

  test('stay away once they are closed', async () => {
    await open();
    await press('Close');
    expect(screen.queryByText(/tasks done/)).toBeNull();
    screen.unmount();
    show('page');
    await screen.findByLabelText(/Clocked in: \d/);
    expect(screen.queryByText(/tasks done/)).toBeNull();
  });
});

test('of the clocks that wait on the device the newest day shows its last three', async () => {
  await signIn('employee');
  const clock = (id: string, given: Partial<TimeSheetData>): TimeSheetData => ({
    id,
    user_id: '5001',
    shop_id: '1',
    date: '25/11/2026',
    time: `${id}:05:00`,
    image: { name: '', mime: '' },
    ...given,
  });
  const shift = {
    id: 7,
    name: 'Ca sáng',
    start_time: '2026-11-25 07:00:00',
    end_time: '2026-11-25 12:00:00',
  };
  const day = [
    clock('12', { status: 'clock_out', shift }),
    clock('11', {}),
    clock('08', {}),
    clock('07', {}),
  ];
  show('belowClock');
  expect(screen.toJSON()).toBeNull();

  const days = { '25/11/2026': day, '24/11/2026': [clock('09', {})] };
  act(() => void store.dispatch(actions.queryOfflineDataTimeSheetSuccess(days)));
  expect(screen.getByText('Clock out')).toBeTruthy();
  expect(screen.getByText('Ca sáng (07:00 - 12:00)')).toBeTruthy();
  expect(screen.getAllByText(/^\d\d:05$/).map(time => time.props.children)).toEqual([
    '12:05',
    '11:05',
    '08:05',
  ]);
  expect(screen.queryByRole('progressbar')).toBeNull();

  act(() => void store.dispatch(actions.changeSyncAll({ isSyncing: true, total: 4, current: 3 })));
  expect(screen.getByRole('progressbar').props['aria-valuenow']).toBe(25);
  act(() => void store.dispatch(actions.changeSyncAll({ total: 0 })));
  expect(screen.queryByRole('progressbar')).toBeNull();

  await press('Offline Timesheet data');
  expect(getShown().overlays).toMatchObject([{ props: { title: 'Offline Timesheet' } }]);
  await user.press(screen.getByRole('link', { name: 'More' }));
  expect(openedScreen()).toEqual({ name: 'OFFLINE_TIMESHEET_LIST', props: {} });
});
