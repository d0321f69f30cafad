import { waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import * as locale from '@/platform/device/locale';
import { getShown } from '@/platform/navigation';
import { localNotifications } from '@/platform/notifications/localNotifications';
import type { Reminder } from '@/platform/notifications/localNotifications.types';
import { permissions } from '@/platform/permissions';
import type { AppStore } from '@/services/store';
import { actions, type EmployeeShift, type OrganizationSetting, selectors } from '@/state';
import { useStandIn } from '../../../tests/standIn';
import { startSignedIn } from '../../../tests/startSignedIn';
import { renewReminders, scheduleReminders } from './reminders';

jest.mock('@/platform/device/sound', () => ({ play: jest.fn() }));
jest.mock('@/platform/files/formData', () => jest.requireActual('@/platform/files/formData.web'));
jest.mock('@/platform/position', () => require('../../../tests/position'));

const service = useStandIn();
let store: AppStore;
/** The scheduled reminders, by id. */
let coming: Map<number, Reminder>;

beforeAll(async () => {
  store = await startSignedIn('employee');
});
beforeEach(() => {
  coming = new Map();
  jest.spyOn(localNotifications, 'schedule').mockImplementation(async reminder => {
    coming.set(reminder.id, reminder);
  });
  jest.spyOn(localNotifications, 'cancel').mockImplementation(async id => void coming.delete(id));
});
afterEach(() => jest.restoreAllMocks());

const allOn: OrganizationSetting = {
  clock_in_notification: 1,
  late_clock_in_notification: 1,
  clock_out_notification: 1,
  over_clock_out_notification: 1,
};
function turn(switches: OrganizationSetting) {
  const organization = selectors.getUserOrganization(store.getState());
  if (organization)
    store.dispatch(actions.setUserOrganization({ ...organization, setting: { ...allOn, ...switches } }));
}

const shift: EmployeeShift = {
  id: '100234',
  name: 'Ca sáng',
  start_time: '2024-03-04 08:00:00',
  end_time: '2024-03-04 17:00:00',
  timezone: 'Asia/Tokyo',
};
const inHanoi = (time: string) => new Date(`2024-03-04T${time}+07:00`);
const at = (time: string) => jest.spyOn(Date, 'now').mockReturnValue(inHanoi(time).getTime());

test.each([
  ['Asia/Ho_Chi_Minh', '08:00', '17:00'],
  ['America/New_York', '20:00', '05:00'],
])(
  'on a phone in %s, reminders appear at the same instant and name the local hour',
  async (zone, start, end) => {
    jest.spyOn(locale, 'getDeviceTimezone').mockReturnValue(zone);
    at('06:00:00');
    turn({});
    const title = 'Ca sáng: 10:00 - 19:00';
    await scheduleReminders(shift);
    const body = `Your work shift will start at ${start}`;
    expect([...coming.values()]).toEqual([
      { id: 234, at: inHanoi('08:00:00'), title, body },
      { id: 10234, at: inHanoi('07:50:00'), title, body },
    ]);

    await scheduleReminders({ ...shift, clock_status: 'clock_out' });
    const over = `Your work shift ended at ${end}`;
    expect([...coming.values()]).toEqual([
      { id: 100234, at: inHanoi('17:00:00'), title, body: over },
      { id: 110234, at: inHanoi('17:10:00'), title, body: over },
    ]);
  },
);

test.each<[string, Partial<EmployeeShift>, OrganizationSetting, number[]]>([
  ['07:49:59', {}, {}, [234, 10234]],
  ['07:50:00', {}, {}, [234]],
  ['08:00:00', {}, {}, []],
  ['16:59:59', { clock_status: 'clock_out' }, {}, [100234, 110234]],
  ['16:59:59', { checkin_time: '2024-03-04 08:00:00' }, {}, [100234, 110234]],
  ['17:00:30', { clock_status: 'clock_out' }, {}, [110234]],
  ['17:09:59', { clock_status: 'clock_out' }, {}, [110234]],
  ['17:10:00', { clock_status: 'clock_out' }, {}, []],
  ['06:00:00', { is_overtime_shift: true }, {}, []],
  ['06:00:00', {}, { clock_in_notification: 0 }, [10234]],
  ['06:00:00', { clock_status: 'clock_out' }, { over_clock_out_notification: 0 }, [100234]],
  ['06:00:00', { id: 'x7b' }, {}, [120798, 1120798]],
  ['06:00:00', { id: 'on_call' }, {}, [7108108, 17108108]],
])('at %s, for %j with %j, these are due: %j', async (now, change, switches, ids) => {
  at(now);
  turn(switches);
  await scheduleReminders({ ...shift, ...change });
  expect([...coming.keys()]).toEqual(ids);
});

test('a clock event removes the reminders that are no longer needed, shown or not', async () => {
  const dismiss = jest.spyOn(localNotifications, 'dismiss').mockResolvedValue();
  at('06:00:00');
  turn({});
  await scheduleReminders(shift);
  await renewReminders(shift, 'clock_in');
  expect([...coming.keys()]).toEqual([100234, 110234]);
  expect(dismiss.mock.calls).toEqual([[234], [10234], [100234], [110234]]);
});

test('a start of the app schedules reminders for today and tomorrow, even if one of them fails', async () => {
  turn({});
  const other = { ...shift, id: '5' };
  const data = [shift, other].map(one => ({ ...one, start_time: '2999-01-01 08:00:00' }));
  await service.next('GET shift/list-employee-shift', { body: { error_code: 0, data } });
  jest.mocked(localNotifications.schedule).mockRejectedValueOnce(new Error('No room'));
  store.dispatch(actions.fetchCurrentEmployeeShift());
  await waitFor(() => expect([...coming.keys()]).toEqual([10234, 5, 15]), { timeout: 20_000 });
  const asked = (await service.calls()).find(({ call }) => call === 'GET shift/list-employee-shift');
  expect(asked?.query).toEqual({
    branch_id: '11',
    user_id: '5001',
    working_day: 'today,tomorrow',
  });
});

test('a clock that is made while the shifts load keeps its reminders', async () => {
  turn({});
  const LIST = 'GET shift/list-employee-shift';
  const listed = { ...shift, start_time: '2999-01-01 08:00:00', end_time: '2999-01-01 17:00:00' };
  const clocked = { ...listed, clock_status: 'clock_out' } as const;
  for (const one of [listed, clocked])
    await service.next(LIST, { body: { error_code: 0, data: [one] }, delay: 100 });
  const countLoads = async () => (await service.calls()).filter(({ call }) => call === LIST).length;
  const before = await countLoads();
  store.dispatch(actions.fetchCurrentEmployeeShift());
  await waitFor(async () => expect(await countLoads()).toBe(before + 1));
  await scheduleReminders(clocked);
  await waitFor(() => expect(localNotifications.schedule).toHaveBeenCalledTimes(4));
  expect(await countLoads()).toBe(before + 2);
  expect([...coming.keys()]).toEqual([100234, 110234]);
});

test('a shift that was taken away is not reminded of any more', async () => {
  turn({});
  const LIST = 'GET shift/list-employee-shift';
  const kept = { ...shift, start_time: '2999-01-01 08:00:00' };
  const load = async (data: readonly EmployeeShift[]) => {
    await service.next(LIST, { body: { error_code: 0, data } });
    store.dispatch(actions.fetchCurrentEmployeeShift());
  };
  await load([kept, { ...kept, id: '5' }]);
  await waitFor(() => expect([...coming.keys()]).toEqual([234, 10234, 5, 15]));
  await load([kept]);
  await waitFor(() => expect([...coming.keys()]).toEqual([234, 10234]));
});

test('who has clocked into a suggested shift is reminded of the one that it has become', async () => {
  turn({});
  const suggested = { ...shift, id: '77', is_recommended: 1, end_time: '2999-01-01 17:00:00' };
  const begun = { ...suggested, id: '100900', is_recommended: 0 };
  const reply = { next_clock_type: 'clock_out', current_employee_shift: begun, timekeeper_log: { id: 1 } };
  await service.next('POST shift/clock-in-out-shift', { body: { error_code: 0, data: reply } });
  store.dispatch(actions.clockShiftRequest({ clock_type: 'clock_in', shift: { shift: suggested } }));
  await waitFor(() => expect([...coming.keys()]).toEqual([100900, 110900]), { timeout: 10_000 });
});

test('a reminder that is switched off no longer comes', async () => {
  turn({});
  const tomorrow = { ...shift, start_time: '2999-01-01 08:00:00' };
  await scheduleReminders(tomorrow);
  await service.next('GET shift/list-employee-shift', { body: { error_code: 0, data: [tomorrow] } });
  store.dispatch(actions.updateUserSettings({ ...allOn, clock_in_notification: 0 }));
  await waitFor(() => expect([...coming.keys()]).toEqual([10234]));
});

test('a phone that would remind late is asked once for exact alarms, and then scheduled again', async () => {
  turn({});
  jest.spyOn(permissions, 'checkNotifications').mockResolvedValue('granted');
  const check = jest.spyOn(permissions.alarms, 'check').mockResolvedValue('denied');
  const request = jest.spyOn(permissions.alarms, 'request').mockResolvedValue('granted');
  const data = [{ ...shift, start_time: '2999-01-01 08:00:00' }];
  const start = async () => {
    await service.next('GET shift/list-employee-shift', { body: { error_code: 0, data } });
    store.dispatch(actions.fetchCurrentEmployeeShift());
  };
  const dialog = () => getShown().overlays.at(-1)?.props as { title: string; onPressLeftButton(): void };

  // The system has started the app by itself, and nobody would see the question.
  const { currentState } = AppState;
  Object.assign(AppState, { currentState: 'background' });
  await start();
  await waitFor(() => expect(localNotifications.schedule).toHaveBeenCalledTimes(2));
  await new Promise(resolve => setTimeout(resolve, 100));
  Object.assign(AppState, { currentState });
  expect(getShown().overlays).toEqual([]);

  await start();
  await waitFor(() => expect(dialog()?.title).toBe('Reminders may come late'));
  // The clock on its way has arrived while they read.
  const [listed = shift] = data;
  const clocked = { ...listed, clock_status: 'clock_out', end_time: '2999-01-01 17:00:00' } as const;
  await scheduleReminders(clocked);
  await service.next('GET shift/list-employee-shift', { body: { error_code: 0, data: [clocked] } });
  jest.mocked(localNotifications.schedule).mockClear();
  dialog().onPressLeftButton();
  await waitFor(() => expect(localNotifications.schedule).toHaveBeenCalledTimes(2));
  expect([...coming.keys()]).toEqual([100234, 110234]);
  check.mockClear();
  await start();
  await waitFor(() => expect(check).toHaveBeenCalledTimes(1));
  expect(getShown().overlays).toEqual([]);
  expect(request).toHaveBeenCalledTimes(1);
});
