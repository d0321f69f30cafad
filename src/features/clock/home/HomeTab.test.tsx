import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import * as locale from '@/platform/device/locale';
import { getShown } from '@/platform/navigation';
import { emit } from '@/platform/navigation/shown';
import { connectivity } from '@/platform/network/connectivity';
import { dayjs } from '@/services/dates/dayjs';
import { back, gotoRoute } from '@/services/navigation';
import { hoxlySocket } from '@/services/realtime/hoxlySocket';
import type { AppStore } from '@/services/store';
import { actions, type ClockStatus, selectors } from '@/state';
import { setDeviceTimezone } from '../../../../tests/deviceTimezone';
import { returnToApp } from '../../../../tests/returnToApp';
import { useStandIn } from '../../../../tests/standIn';
import { openedScreen, registerBlank, startApp } from '../../../../tests/startApp';
import { startSignedIn } from '../../../../tests/startSignedIn';
import { setWallClock } from '../../../../tests/wallClock';
import HomeTab from './HomeTab';
import { homeWidgets, type Widget, type WidgetProps } from './widgets/homeWidgets';

// The widgets have their own tests.
jest.mock('./widgets/homeWidgets', () => ({ homeWidgets: [] }));
jest.mock('@/platform/permissions', () => ({ permissions: { checkNotifications: async () => 'granted' } }));

const service = useStandIn();
const user = userEvent.setup();
const STATUS = 'GET shift/status-clock-in-out-shift';

let store: AppStore;
let connect: (type: string) => void;
let connectToService: () => void;

// Before the days below are chosen.
setDeviceTimezone('Asia/Ho_Chi_Minh');
beforeEach(async () => {
  jest.mocked(AppState.addEventListener).mockClear();
  jest.spyOn(locale, 'getDeviceTimezone').mockReturnValue('Asia/Ho_Chi_Minh');
  const listeners: ((type: string) => void)[] = [];
  jest.spyOn(connectivity, 'onChange').mockImplementation(listener => {
    listeners.push(listener);
    return () => {};
  });
  connect = type => {
    for (const listener of listeners) listener(type);
  };
  jest.spyOn(hoxlySocket, 'onReturn').mockImplementation(listener => {
    connectToService = listener;
    return () => {};
  });
  store = await startSignedIn('employee');
});

const open = () =>
  render(
    <Provider store={store}>
      <HomeTab componentId="TAB_INOUT_SHIFT" />
    </Provider>,
  );
const answer = (data: ClockStatus, times = 1) =>
  service.next(STATUS, { body: { error_code: 0, data }, times });
const countLoads = async () => (await service.calls(STATUS)).length;

const at = (days: number, time: string) => dayjs().add(days, 'day').format(`YYYY-MM-DD ${time}:00`);
const YESTERDAY = dayjs().subtract(1, 'day').format('DD/MM/YYYY');
const shift = { id: 7, name: 'Ca đêm', start_time: at(0, '22:00'), end_time: at(1, '06:00') };
const morning = { id: 8, name: 'Ca sáng', start_time: at(0, '07:00'), end_time: at(0, '12:00') };

test.each<[string, ClockStatus, string[]]>([
  [
    'before a shift',
    { clock_type: 'clock_in', employee_shifts: [{ shift: morning }, { shift }] },
    ['Not clocked in', 'Ca sáng', '07:00 - 12:00', 'and 1 more shift', 'Clock in'],
  ],
  [
    'after the clock-out of today',
    { clock_type: 'clock_in', timekeeper_log: { id: 1, clock_type: 'clock_out', time: at(0, '00:01') } },
    ['Clocked out at 00:01', 'Clock in'],
  ],
  [
    'after a clock-out that a manager has entered',
    {
      clock_type: 'clock_in',
      timekeeper_log: { id: 1, clock_type: 'clock_in', employee_shift: { checkout_time: at(0, '00:01') } },
    },
    ['Clocked out at 00:01', 'Clock in'],
  ],
  [
    'after that of yesterday',
    { clock_type: 'clock_in', timekeeper_log: { id: 1, clock_type: 'clock_out', time: at(-1, '17:59') } },
    ['Not clocked in', 'No shift now', 'Clock in'],
  ],
  [
    'after that of a shift in Tokyo',
    {
      clock_type: 'clock_in',
      timekeeper_log: {
        id: 1,
        clock_type: 'clock_out',
        time: dayjs().format('YYYY-MM-DD HH:mm:ss'),
        employee_shift: { timezone: 'Asia/Tokyo' },
      },
    },
    dayjs().add(2, 'hour').format('[Clocked out at] HH:mm|(HH:mm [GMT]+09:00)|[Clock in]').split('|'),
  ],
  ['without one', { clock_type: 'clock_in' }, ['Not clocked in', 'No shift now', 'Clock in']],
  [
    'where the service only suggests one',
    { clock_type: 'clock_in', is_recommended: 1, employee_shifts: [{ shift }] },
    ['Not clocked in', 'No shift now', 'Clock in'],
  ],
  [
    'on the first day of a night',
    { clock_type: 'clock_out', current_employee_shift: { ...shift, checkin_time: at(0, '21:58') } },
    ['Clocked in at 21:58', 'Ca đêm', '22:00 - 06:00 next day', 'Clock out'],
  ],
  [
    'on its second day',
    {
      clock_type: 'clock_out',
      current_employee_shift: { ...shift, start_time: at(-1, '22:00'), end_time: at(0, '06:00') },
    },
    ['Clocked in', 'Ca đêm (yesterday’s shift)', '22:00 yesterday - 06:00', 'Clock out'],
  ],
  [
    'after yesterday’s clock-out was forgotten',
    { clock_type: 'clock_out', current_employee_shift: { ...morning, checkin_time: at(-1, '06:58') } },
    [`Clocked in at 06:58 ${YESTERDAY}`, 'Ca sáng', '07:00 - 12:00', 'Clock out'],
  ],
  [
    'at work without a shift',
    { clock_type: 'clock_out', current_employee_shift: { ...shift, id: 'on_call', name: 'Ca cá nhân' } },
    ['Clocked in', 'Ca cá nhân', 'Clock out'],
  ],
])('a glance tells where one stands and what is next: %s', async (_, status, words) => {
  await answer(status);
  open();
  await screen.findByRole('button', { name: words.at(-1) });
  const shown = screen.getAllByText(/./).map(({ children }) => children.join('').replace(/\s+/g, ' '));
  const clock = shown.slice(shown.indexOf('Nguyễn Minh An') + 2, shown.indexOf('Share location') - 1);
  expect(clock).toEqual(words);
});

test('what waits to be sent is not shown as done, nor as of today', async () => {
  await answer({ clock_type: 'clock_in' });
  open();
  await screen.findByText('Not clocked in');
  const event = { id: '1', user_id: '5001', shop_id: '1', image: { name: 'a.jpg', mime: 'image/jpeg' } };
  const waiting = { ...event, date: YESTERDAY, time: '07:58:00', status: 'clock_in' } as const;
  act(() => {
    store.dispatch(actions.fetchClockedShiftStatusSuccess({ data: { clock_type: 'clock_out' } }));
    store.dispatch(actions.queryOfflineDataTimeSheetSuccess({ [YESTERDAY]: [waiting] }));
  });
  screen.getByText(`Clock in at 07:58 ${YESTERDAY}, not sent yet`);
  expect(screen.queryByText('Clocked in')).toBeNull();
});

test('abroad, the day of the workplace tells whether one has been in today, and its clock stands beside a time only', async () => {
  const log = { id: 1, clock_type: 'clock_out', time: at(0, '00:01') };
  // Where it is another day now.
  setDeviceTimezone(dayjs().hour() < 17 ? 'Pacific/Pago_Pago' : 'Pacific/Kiritimati');
  await answer({ clock_type: 'clock_in', timekeeper_log: log });
  open();
  await screen.findByText('Clocked out at 00:01');
  screen.getByText(/GMT\+07:00/);
  act(() => {
    store.dispatch(actions.fetchClockedShiftStatusSuccess({ data: { clock_type: 'clock_in' } }));
  });
  screen.getByText('No shift now');
  expect(screen.queryByText(/GMT/)).toBeNull();
  setDeviceTimezone('Asia/Ho_Chi_Minh');
});

test('a status that can’t be drawn leaves the button, also after the next start', async () => {
  const odd = { clock_type: 'clock_in', message_image: {}, employee_shifts: [{}, { shift: { name: {} } }] };
  await service.next(STATUS, { body: { error_code: 0, data: odd } });
  open();
  await screen.findByRole('button', { name: 'Clock in' });
  expect(selectors.getClockInOutStatus(store.getState())?.employee_shifts).toHaveLength(1);
});

test('the widgets load again once the service has a clock event, and not while it waits on the device', async () => {
  const Component = jest.fn<null, [WidgetProps]>(() => null);
  (homeWidgets as Widget[]).push({ id: 'any', place: 'page', Component });
  const countReloads = () => Component.mock.lastCall?.[0].reloadCount;
  const log = { id: 1, clock_type: 'clock_out' };
  await answer({ clock_type: 'clock_in', timekeeper_log: log });
  open();
  await screen.findByRole('button', { name: 'Clock in' });
  expect(countReloads()).toBe(0);
  const show = (data: ClockStatus) => store.dispatch(actions.fetchClockedShiftStatusSuccess({ data }));
  act(() => {
    show({ clock_type: 'clock_out' });
    store.dispatch(actions.outdateClockStatus());
  });
  expect(countReloads()).toBe(0);
  act(() => void show({ clock_type: 'clock_out', timekeeper_log: { id: 2, clock_type: 'clock_in' } }));
  expect(countReloads()).toBe(1);
  (homeWidgets as Widget[]).pop();
});

const MINUTE = 60_000;

test('one return asks once, whatever comes with it, and so does a new day', async () => {
  open();
  await screen.findByRole('button', { name: 'Clock in' });
  expect(await countLoads()).toBe(1);

  setWallClock(Date.now() + MINUTE);
  await answer({ clock_type: 'clock_out' });
  act(() => {
    connect('none');
    returnToApp();
    connect('wifi');
    connect('wifi');
  });
  await screen.findByRole('button', { name: 'Clock out' });
  act(() => connect('cellular'));
  act(connectToService);

  setWallClock(Date.now() + 2 * MINUTE);
  act(connectToService);
  await screen.findByRole('button', { name: 'Clock in' });
  await answer({ clock_type: 'clock_out' });

  setWallClock(dayjs().endOf('day').valueOf() + 1);
  await screen.findByRole('button', { name: 'Clock out' });
  expect(await countLoads()).toBe(4);
});

test('a network that comes back too late for the first try gets another one', async () => {
  await service.next(STATUS, { lose: 'request', delay: 100 });
  open();
  act(() => {
    connect('none');
    connect('wifi');
  });
  await screen.findByRole('button', { name: 'Clock in' });
  expect(await countLoads()).toBe(2);
});

test('what was asked for before the phone slept is asked again', async () => {
  await service.next(STATUS, { body: { error_code: 0, data: { clock_type: 'clock_out' } }, delay: 300 });
  open();
  await waitFor(async () => expect(await countLoads()).toBe(1));
  setWallClock(Date.now() + 60 * MINUTE);
  await screen.findByRole('button', { name: 'Clock in' });
  act(returnToApp);
  expect(await countLoads()).toBe(2);
});

test('a failure leaves a way on, and never hides that a shift is open', async () => {
  await service.next(STATUS, { status: 500 });
  open();
  await user.press(await screen.findByRole('button', { name: 'Tap to reload your clock status' }));
  await screen.findByRole('button', { name: 'Clock in' });

  setWallClock(Date.now() + MINUTE);
  await answer({ clock_type: 'clock_out', current_employee_shift: shift });
  act(returnToApp);
  await screen.findByRole('button', { name: 'Clock out' });

  setWallClock(Date.now() + 2 * MINUTE);
  await service.next(STATUS, { status: 500 });
  act(returnToApp);
  await screen.findByText('Not up to date');
  expect(screen.getByText('Ca đêm')).toBeVisible();
  await user.press(screen.getByRole('button', { name: /Retry/ }));
  await screen.findByRole('button', { name: 'Clock in' });
  expect(screen.queryByText('Not up to date')).toBeNull();
});

test('nobody clocks out who taps while the button is changing', async () => {
  const CLOCK = 'POST shift/clock-in-out-shift';
  open();
  await screen.findByRole('button', { name: 'Clock in' });
  setWallClock(Date.now() + MINUTE);
  await answer({ clock_type: 'clock_out' }, 9);
  act(returnToApp);
  await user.press(await screen.findByRole('button', { name: 'Clock out' }));
  await new Promise(resolve => setTimeout(resolve, 1100));
  expect(await service.calls(CLOCK)).toEqual([]);
  await user.press(screen.getByRole('button', { name: 'Clock out' }));
  await waitFor(async () => expect(await service.calls(CLOCK)).toHaveLength(1));
});

test('nor who taps to reload until it has changed', async () => {
  const CLOCK = 'POST shift/clock-in-out-shift';
  open();
  await screen.findByRole('button', { name: 'Clock in' });
  setWallClock(Date.now() + MINUTE);
  await service.next(STATUS, { status: 500 });
  act(returnToApp);
  const reload = await screen.findByRole('button', { name: 'Tap to reload your clock status' });
  await new Promise(resolve => setTimeout(resolve, 1100));
  await answer({ clock_type: 'clock_out' }, 9);
  await user.press(reload);
  await user.press(await screen.findByRole('button', { name: 'Clock out' }));
  await act(() => new Promise(resolve => setTimeout(resolve, 500)));
  expect(await service.calls(CLOCK)).toEqual([]);
});

test('nor who taps "Offline" once more while the network comes back', async () => {
  await answer({ clock_type: 'clock_out' }, 9);
  open();
  await screen.findByRole('button', { name: 'Clock out' });
  await act(async () => void store.dispatch(actions.changeOfflineModeReducer(true)));
  await screen.findByRole('button', { name: 'Offline' });
  await act(async () => void store.dispatch(actions.changeOfflineModeReducer(false)));
  await user.press(screen.getByRole('button', { name: 'Clock out' }));
  await act(() => new Promise(resolve => setTimeout(resolve, 500)));
  expect(await service.calls('POST shift/clock-in-out-shift')).toEqual([]);
});

test('without a connection the button keeps the clock on the device', async () => {
  store.dispatch(actions.changeOfflineModeReducer(true));
  registerBlank('OFFLINE_CLOCK');
  await service.next(STATUS, { status: 500 });
  open();
  await user.press(await screen.findByRole('button', { name: 'Offline' }));
  await waitFor(() => expect(getShown().overlays).toMatchObject([{ name: 'OFFLINE_CLOCK' }]));
});

test('the bell says that there is more than it can count, and leads there', async () => {
  registerBlank('TAB_NOTIFICATIONS');
  store.dispatch(actions.getNumberOfNotificationSuccess(12));
  open();
  await user.press(screen.getByRole('button', { name: 'Notifications 9+' }));
  expect(openedScreen().name).toBe('TAB_NOTIFICATIONS');
});

test('the switch follows what the service has stored, and the user keeps a changed name', async () => {
  store.dispatch(actions.setUser({ name: 'An Nhiên' }));
  open();
  const share = () => screen.getByRole('switch', { name: /Share location/ });
  expect(share()).not.toBeChecked();
  await user.press(share());
  await waitFor(() => expect(share()).toBeChecked());
  expect(selectors.getUser(store.getState())?.name).toBe('An Nhiên');
});

test('the switch is off if the service says so with a text', async () => {
  const data = { organization_id: 1, setting: { share_location: '0' } };
  await service.next('POST employee/update-setting', { body: { error_code: 0, data }, delay: 100 });
  open();
  const share = screen.getByRole('switch', { name: /Share location/ });
  await user.press(share);
  expect(share).toBeChecked();
  await waitFor(() => expect(share).not.toBeChecked());
});

test('a switch can be turned back while it is being saved', async () => {
  await service.next('POST employee/update-setting', { delay: 300 });
  open();
  const share = screen.getByRole('switch', { name: /Share location/ });
  await user.press(share);
  expect(share).toBeChecked();
  await user.press(share);
  expect(share).not.toBeChecked();
  const sent = async () =>
    (await service.calls()).flatMap(({ call, fields }) =>
      call === 'POST employee/update-setting' ? fields : [],
    );
  await waitFor(async () =>
    expect(await sent()).toEqual([
      ['share_location', true],
      ['share_location', false],
    ]),
  );
  await waitFor(() =>
    expect(selectors.getUserOrganization(store.getState())?.setting?.share_location).toBe(false),
  );
  expect(share).not.toBeChecked();
});

test('nobody who writes is interrupted once the service knows them at last: home is completed later', async () => {
  const isKnown = () => Boolean(selectors.getUserOrganization(store.getState()));
  await service.next('GET auth/organization', { lose: 'request' });
  store = await startApp({ api_token: service.tokens('employee').api_token });
  await waitFor(() => expect(openedScreen().name).toBe('TAB_INOUT_SHIFT'));
  open();
  act(() => gotoRoute('NEW_TASK', {}));
  await screen.findByRole('button', { name: 'Clock in' });
  await act(() => new Promise(resolve => setTimeout(resolve, 300)));
  expect([openedScreen().name, isKnown()]).toEqual(['NEW_TASK', false]);
  act(() => back());
  act(() => emit({ type: 'didAppear', id: 'TAB_INOUT_SHIFT', name: 'TAB_INOUT_SHIFT' }));
  await waitFor(() => expect(isKnown()).toBe(true));
});
