import { fetch, type NetInfoState } from '@react-native-community/netinfo';
import { waitFor } from '@testing-library/react-native';
import { File, Paths } from 'expo-file-system';
import { backgroundTask } from '@/platform/app/backgroundTask';
import * as locale from '@/platform/device/locale';
import { getShown, navigation } from '@/platform/navigation';
import { localNotifications } from '@/platform/notifications/localNotifications';
import { position } from '@/platform/position';
import type { Fix } from '@/platform/position/types';
import { storage } from '@/platform/storage';
import { records } from '@/platform/storage/records';
import type { ClockRecord } from '@/platform/storage/records.types';
import { dayjs } from '@/services/dates/dayjs';
import type { Photo } from '@/services/device/camera';
import { postRequest } from '@/services/rest/restClient';
import type { AppStore } from '@/services/store';
import { actions, type ClockStatus, type EmployeeShift, type ShiftChoice, selectors } from '@/state';
import type { ClockRequest } from '@/state/clocking';
import type { Plan } from '../../../dev/service/controls';
import { useStandIn } from '../../../tests/standIn';
import { openedScreen, registerBlank } from '../../../tests/startApp';
import { startSignedIn } from '../../../tests/startSignedIn';
import { setWallClock } from '../../../tests/wallClock';
import { listEntries } from './journal';
import { findOffer, keepOffer } from './offeredShifts';
import { showStoredEvents } from './shown';

jest.mock('@/platform/files/formData', () => require('../../../tests/phoneForm'));
jest.mock('@/platform/position', () => require('../../../tests/position'));
jest.mock('@/platform/app/backgroundTask', () => ({ backgroundTask: { finish: jest.fn() } }));

const service = useStandIn();
const CLOCK = 'POST shift/clock-in-out-shift';
const OFFLINE_CLOCK = `${CLOCK}-offline`;
const STATUS = 'GET shift/status-clock-in-out-shift';
const user_id = '5001';
let store: AppStore;

const getStatus = () => selectors.getClockInOutStatus(store.getState());
const getDays = () => selectors.getOfflineTimeSheetData(store.getState());
const listTimes = () => Object.values(getDays()).flatMap(events => events.map(({ time }) => time));
const sentTimes = async () =>
  (await service.calls())
    .filter(({ call }) => call === OFFLINE_CLOCK)
    .map(({ fields }) => String(Object.fromEntries(fields).time).slice(11));

const countStatusLoads = async () => (await service.calls()).filter(({ call }) => call === STATUS).length;

const listStored = async () => (await records.listByUser(user_id)).filter(({ image }) => image);

function takePhoto(): Photo {
  const file = new File(Paths.cache, 'photo.jpg');
  file.write('photo');
  return { mime: 'image/jpeg', path: file.uri, uri: file.uri, name: 'photo.jpg', takenAt: new Date() };
}

const keep = (time: string, event: Partial<ClockRecord> = {}) => {
  const image = { name: `${user_id}_${time}.jpg`, mime: 'image/jpeg' };
  const kept = {
    user_id,
    shop_id: '1',
    date: '01/03/2027',
    time,
    image,
    data: { clock_type: 'clock_in' },
    ...event,
  };
  const at = Date.parse(`${kept.date.split('/').reverse().join('-')}T${kept.time}+07:00`);
  const progress = { state: 'waiting', at, ...event.progress };
  return records.put({ id: time, ...kept, progress }, takePhoto().path);
};

beforeEach(async () => {
  for (const { id } of await records.listByUser(user_id)) await records.deleteForever(id);
  store = await startSignedIn('employee');
  registerBlank('OFFLINE_CLOCK', 'CAMERA', 'SHIFT_SELECT_MODAL', 'PROMPT_MODAL');
  store.dispatch(actions.fetchClockedShiftStatusRequest());
  await waitFor(() => expect(getStatus()?.clock_type).toBe('clock_in'));
});

afterEach(() => jest.restoreAllMocks());

function answerOffline(chosen: string) {
  const [offered] = getShown().overlays.map(({ props }) => props as { onAnswer(chosen: string): void });
  offered?.onAnswer(chosen);
  return offered;
}

/** Taps the offline button, and says that the event is a clock-in. Returns what the dialog has offered. */
async function chooseOffline(clock?: ClockRequest) {
  store.dispatch(actions.changeOfflineModeReducer(true));
  store.dispatch(actions.doOfflineTimeSheet(clock));
  await waitFor(() => expect(getShown().overlays).toMatchObject([{ name: 'OFFLINE_CLOCK' }]));
  return answerOffline('clock_in');
}

async function openCamera() {
  await waitFor(() => expect(openedScreen().name).toBe('CAMERA'));
  return openedScreen().props as { onCompleted(photo: Photo): void; onError(error: Error): void };
}

async function clockOffline(clock?: ClockRequest) {
  await chooseOffline(clock);
  return openCamera();
}

test('an offline event is shown at once, and sent with its photo when offline mode ends', async () => {
  await service.next(OFFLINE_CLOCK, { lose: 'request' });
  const [choice] = getStatus()?.employee_shifts ?? [];
  const photo = takePhoto();
  (await clockOffline({ shift: choice, clock_type: 'clock_in' })).onCompleted(photo);
  await waitFor(() => expect(listTimes()).toHaveLength(1));
  await waitFor(() => expect(new File(photo.path).exists).toBe(false));
  expect(getStatus()).toMatchObject({ clock_type: 'clock_out', current_employee_shift: choice?.shift });
  await waitFor(async () => expect(await sentTimes()).toHaveLength(1));

  store.dispatch(actions.changeOfflineMode(false));
  await waitFor(async () => expect(await service.clocks()).toMatchObject([{ clock_type: 'clock_in' }]));
  const sent = (await service.calls()).find(({ call }) => call === OFFLINE_CLOCK)?.fields ?? [];
  expect(sent.map(([name]) => name).slice(-4)).toEqual(['employee_shift_id', 'clock_type', 'time', 'image']);
  expect(sent.at(-1)?.[1]).toMatchObject({ type: 'image/jpeg', size: 'photo'.length });
  await waitFor(() => expect(getDays()).toEqual({}));
});

test.each([
  ['the camera is left', () => {}, undefined],
  [
    'the device is full',
    () => {
      const { put } = records;
      jest.spyOn(records, 'put').mockImplementation(async (record, photo) => {
        if (photo) throw new Error('database or disk is full');
        await put(record);
      });
    },
    expect.stringContaining('free space'),
  ],
])('when %s, nothing is stored and the next event stays the same', async (_, prepare, content) => {
  prepare();
  const camera = await clockOffline();
  const photo = takePhoto();
  if (content) camera.onCompleted(photo);
  else camera.onError(new Error('User has cancelled'));
  const told = content ? [{ props: { content } }] : [];
  await waitFor(() => expect(getShown().overlays).toMatchObject(told));
  expect(await listStored()).toEqual([]);
  // Who has put the phone away, and never reads that, is told again.
  await waitFor(async () => expect(await listEntries()).toMatchObject(content ? [{ state: 'failed' }] : []));
  navigation.back();
  expect(await listEntries()).toEqual([]);
  expect(getStatus()?.clock_type).toBe('clock_in');
  expect(new File(photo.path).exists).toBe(!content);
});

test('a photo is stored with its own time at once, and sent when its position was looked for', async () => {
  let find = (_: Fix) => {};
  jest.spyOn(position, 'read').mockReturnValueOnce(
    new Promise(resolve => {
      find = resolve;
    }),
  );
  const camera = await clockOffline();
  // Yesterday's clock-in shows when the network returns, because its clock-out was forgotten.
  store.dispatch(actions.fetchClockedShiftStatusSuccess({ data: { clock_type: 'clock_out' } }));
  const takenAt = dayjs().subtract(9, 'minute').tz(locale.getDeviceTimezone());
  camera.onCompleted({ ...takePhoto(), takenAt: takenAt.toDate() });
  await waitFor(() => expect(listTimes()).toEqual([takenAt.format('HH:mm:ss')]));
  store.dispatch(actions.syncOfflineTimeSheet({ isAll: true }));
  await waitFor(async () => expect(await countStatusLoads()).toBeGreaterThan(1));
  expect(await sentTimes()).toEqual([]);
  find({ latitude: 10.5, longitude: 106, timestamp: Date.now(), mocked: false });
  await waitFor(async () => expect(await sentTimes()).toEqual([takenAt.format('HH:mm:ss')]));
  const { fields } = (await service.calls(OFFLINE_CLOCK))[0] ?? {};
  expect(fields).toContainEqual(['location[latitude]', '10.5']);
});

test('people see what is stored as soon as it is read, though it is read again meanwhile', async () => {
  await keep('08:00:00');
  const first = showStoredEvents();
  jest.spyOn(records, 'listByUser').mockReturnValue(new Promise(() => {}));
  void showStoredEvents();
  await first;
  expect(listTimes()).toEqual(['08:00:00']);
});

describe('an offline clock-in is for the shift that was last offered', () => {
  const at = (hours: number) => dayjs().add(hours, 'hour').format('YYYY-MM-DD HH:mm:ss');
  const shift = (id: string, from: number, to: number, more?: Partial<EmployeeShift>): ShiftChoice => ({
    shift: { id, name: id, working_day: '2027-03-01', start_time: at(from), end_time: at(to), ...more },
  });
  const [night, day, late] = [shift('night', -9, -1), shift('day', -1, 8), shift('late', 8, 12)];
  const suggested = shift('week', -1, 8, { is_recommended: 1 });

  test.each<[string, ClockStatus, ShiftChoice | undefined, object]>([
    ['one', { employee_shifts: [day] }, day, { employee_shift_id: 'day', working_day: '2027-03-01' }],
    ['one that is not over', { employee_shifts: [night, day] }, day, { id: 'day' }],
    [
      'a suggestion',
      { employee_shifts: [suggested] },
      suggested,
      { shift_week_id: 'week', is_recommended: 1 },
    ],
    ['none', { employee_shifts: [night] }, undefined, { working_day: 'today', clock_type: 'clock_in' }],
  ])('%s', async (_, offer, choice, data) => {
    await service.next(STATUS, { body: { data: { clock_type: 'clock_in', ...offer } } });
    store.dispatch(actions.fetchClockedShiftStatusRequest());
    await waitFor(() => expect(getStatus()?.employee_shifts).toEqual(offer.employee_shifts));
    // The status is gone after a failed load or a new start.
    store.dispatch(actions.fetchClockedShiftStatusSuccess({}));
    expect(await chooseOffline()).toMatchObject({ choice });
    await service.next(STATUS, { lose: 'request', times: 9 });
    (await openCamera()).onCompleted(takePhoto());
    await waitFor(() => expect(Object.values(getDays()).flat()).toMatchObject([{ data }]));
    expect(Object.values(getDays()).flat()[0]?.shift).toEqual(choice?.shift);
    // It was clocked into.
    await waitFor(async () => expect(await findOffer()).toMatchObject({ employee_shifts: [] }));
  });

  test('even if somebody else has used the phone since', async () => {
    const offered = await findOffer();
    expect(offered.employee_shifts).not.toEqual([]);
    for (const who of ['manager', 'employee'] as const) {
      store.dispatch(actions.logout());
      await waitFor(() => expect(selectors.getUserOrganization(store.getState())).toBeUndefined());
      store.dispatch(actions.loginSuccess(service.tokens(who)));
      await waitFor(() => expect(selectors.getUserOrganization(store.getState())).toBeDefined());
    }
    expect(await findOffer()).toEqual(offered);
  });

  test('even if it is still being written', async () => {
    const { setItem } = storage;
    jest.spyOn(storage, 'setItem').mockImplementationOnce(async (...given) => {
      await new Promise(resolve => setTimeout(resolve, 100));
      await setItem(...given);
    });
    keepOffer({ employee_shifts: [day] });
    expect(await findOffer()).toMatchObject({ employee_shifts: [day] });
  });

  test('even if the service has sent another one without its shift', async () => {
    await service.next(STATUS, { body: { data: { clock_type: 'clock_in', employee_shifts: [{}, day] } } });
    store.dispatch(actions.fetchClockedShiftStatusRequest());
    await waitFor(() => expect(getStatus()?.employee_shifts).toEqual([day]));
    expect(await chooseOffline()).toMatchObject({ choice: day });
    await openCamera();
  });

  test('of several, with the reason that it needs', async () => {
    const offer = { employee_shifts: [day, { ...late, is_reason: 1 }] };
    await service.next(STATUS, { body: { data: { clock_type: 'clock_in', ...offer } } });
    store.dispatch(actions.fetchClockedShiftStatusRequest());
    await waitFor(() => expect(getStatus()?.employee_shifts).toHaveLength(2));
    expect(await chooseOffline()).toMatchObject({ choice: undefined });
    const answer = async (screen: string, given: unknown) => {
      await waitFor(() => expect(openedScreen().name).toBe(screen));
      (openedScreen().props as { onPressLeftButton(given: unknown): void }).onPressLeftButton(given);
    };
    await answer('SHIFT_SELECT_MODAL', offer.employee_shifts[1]);
    await answer('PROMPT_MODAL', 'Kẹt xe');
    await service.next(STATUS, { lose: 'request', times: 9 });
    (await openCamera()).onCompleted(takePhoto());
    await waitFor(() =>
      expect(Object.values(getDays()).flat()).toMatchObject([
        { data: { employee_shift_id: 'late', reason: 'Kẹt xe' } },
      ]),
    );
  });
});

test.each<[string, Partial<ClockRecord>, Partial<Plan>, boolean, boolean]>([
  ['a clock-in of today', { status: 'clock_in' }, {}, true, true],
  ['a clock-out of this evening', { status: 'clock_out', time: '20:00:00' }, {}, true, true],
  ['a clock-out of this night', { status: 'clock_out', time: '05:00:00' }, {}, false, true],
  ['a clock-in, also after an error', { status: 'clock_in' }, { status: 500 }, true, true],
  ['nothing without an answer', { status: 'clock_in' }, { lose: 'reply' }, true, false],
])(
  'a shift that was forgotten yesterday is closed before what waits: %s',
  async (_, event, plan, closes, sends) => {
    const CLOSE = 'POST shift/auto-clock-out-on-next-day';
    const image = { name: 'waiting.jpg', mime: 'image/jpeg', timezone: 'Asia/Ho_Chi_Minh' };
    await keep('08:00:00', { image, ...event });
    const timekeeper_log = { id: 3, clock_type: 'clock_in', time: '2027-02-28 22:00:00' };
    const data = { clock_type: 'clock_out', need_system_auto_clockout: 1, timekeeper_log } as const;
    await service.next(STATUS, { body: { data } });
    await service.next(CLOSE, { body: { data: {} }, ...plan });
    const before = (await service.calls()).length;
    store.dispatch(actions.syncOfflineTimeSheet({ isAll: true, isBackgroundTask: true }));
    const expected = [STATUS, ...(closes ? [CLOSE] : []), ...(sends ? [OFFLINE_CLOCK] : [])];
    await waitFor(async () =>
      expect(
        (await service.calls())
          .slice(before, before + 3)
          .map(({ call }) => call)
          .slice(0, expected.length),
      ).toEqual(expected),
    );
    await waitFor(() => expect(selectors.getSyncingAllStatus(store.getState()).isSyncing).toBeFalsy());
    expect(await sentTimes()).toHaveLength(sends ? 1 : 0);
  },
);

test('a shift that has just been ended is not closed again for what was kept meanwhile', async () => {
  await keep('05:00:00', { status: 'clock_out', data: { clock_type: 'clock_out' } });
  const timekeeper_log = { id: 3, clock_type: 'clock_in', time: '2027-02-28 22:00:00' };
  const data = { clock_type: 'clock_out', need_system_auto_clockout: 1, timekeeper_log } as const;
  await service.next(STATUS, { body: { data } });
  await service.next(OFFLINE_CLOCK, { delay: 500 });
  store.dispatch(actions.syncOfflineTimeSheet({ isAll: true, isBackgroundTask: true }));
  await waitFor(async () => expect(await sentTimes()).toEqual(['05:00:00']));
  await keep('12:00:00', { status: 'clock_in' });
  await waitFor(async () => expect(await sentTimes()).toEqual(['05:00:00', '12:00:00']));
  expect((await service.calls()).filter(({ call }) => call.includes('auto-clock-out'))).toEqual([]);
});

test('the offline button means the event whose answer was lost, also after a restart', async () => {
  await service.next(CLOCK, { lose: 'reply' });
  await service.next(STATUS, { lose: 'reply', times: 2 });
  store.dispatch(actions.clockShiftRequest({ clock_type: 'clock_in' }));
  await waitFor(() => expect(getShown().overlays).toMatchObject([{ name: 'CUSTOM_CONFIRM_MODAL' }]));
  navigation.back();
  await waitFor(async () => expect(await countStatusLoads()).toBe(3));

  store.dispatch(actions.changeOfflineModeReducer(true));
  store.dispatch(actions.doOfflineTimeSheet());
  await waitFor(() =>
    expect(getShown().overlays).toMatchObject([
      { name: 'OFFLINE_CLOCK', props: { clock_type: 'clock_in', repeated: 'clock_in' } },
    ]),
  );
  // If the app ends here, this tap has not failed once the first one has arrived.
  expect(await listEntries()).toMatchObject([{ state: 'noted', status: 'clock_in' }, { state: 'sent' }]);
});

test.each([
  ['leaves at night is offered the clock-out', '03:10', 'clock_out'],
  ['comes back after a forgotten one says what they mean', '11:10', undefined],
])('who %s, if there is no network', async (_, time, clock_type) => {
  const log = { id: 9, clock_type: 'clock_in', time: '2027-03-01 22:00:00' } as const;
  const data = { clock_type: 'clock_out', timekeeper_log: log } as const;
  store.dispatch(actions.fetchClockedShiftStatusSuccess({ data }));
  setWallClock(Date.parse(`2027-03-02T${time}:00+07:00`));
  expect(await chooseOffline()).toMatchObject({ clock_type });
});

test('once people see that their clock was recorded, a tap that came after it has not failed', async () => {
  const made = (id: string, state: string, seconds: number) =>
    keep(id, {
      image: undefined,
      status: 'clock_in',
      progress: { state, at: Date.now() - seconds * 1000 },
    });
  await made('first', 'recorded', 60);
  await made('second', 'failed', 30);
  await service.next(STATUS, { lose: 'request', times: 9 });
  store.dispatch(actions.fetchClockedShiftStatusSuccess({}));
  store.dispatch(actions.changeOfflineModeReducer(true));
  store.dispatch(actions.doOfflineTimeSheet());
  await waitFor(() => expect(getStatus()?.clock_type).toBe('clock_out'));
  await waitFor(async () => expect(await listEntries()).toMatchObject([{ id: 'first' }]));
});

test('who clocks out offline instead keeps the clock-in whose answer was lost', async () => {
  await service.next(CLOCK, { lose: 'request' });
  await service.next(STATUS, { lose: 'request', times: 9 });
  store.dispatch(actions.changeOfflineModeReducer(true));
  store.dispatch(actions.clockShiftRequest({ clock_type: 'clock_in' }));
  await waitFor(() => expect(getShown().overlays).toMatchObject([{ name: 'OFFLINE_CLOCK' }]));
  answerOffline('clock_out');
  (await openCamera()).onCompleted(takePhoto());
  await waitFor(async () =>
    expect(await listEntries()).toMatchObject([
      { state: 'waiting', status: 'clock_out' },
      { state: 'sent', status: 'clock_in' },
    ]),
  );
});

test('who clocks in again offline, after a manager has removed the first clock-in, means a new one', async () => {
  const before = getStatus();
  store.dispatch(actions.clockShiftRequest({ clock_type: 'clock_in' }));
  await waitFor(() => expect(getStatus()?.clock_type).toBe('clock_out'));
  await service.next(STATUS, { body: { data: before }, times: 9 });
  store.dispatch(actions.fetchClockedShiftStatusRequest());
  await waitFor(() => expect(getStatus()?.clock_type).toBe('clock_in'));
  expect(await chooseOffline()).toMatchObject({ clock_type: 'clock_in', repeated: undefined });
});

test('a sync that the user asks for ends offline mode if the service answers', async () => {
  await keep('08:00:00');
  store.dispatch(actions.changeOfflineModeReducer(true));
  store.dispatch(actions.syncOfflineTimeSheet({ isAll: true }));
  await waitFor(() => expect(selectors.getOfflineMode(store.getState())).toBe(false));
  expect(await sentTimes()).toEqual(['08:00:00']);
});

test.each([
  ['a clock that has waited is sent', () => keep('08:00:00'), actions.syncOfflineTimeSheet({ isAll: true })],
  ['the system wakes the app', () => {}, actions.doBackgroundTask({ taskId: 'task' })],
])('reminders are renewed after %s', async (_, prepare, action) => {
  const schedule = jest.spyOn(localNotifications, 'schedule').mockResolvedValue();
  await prepare();
  const shift = { id: 7, clock_status: 'clock_out', end_time: '2999-01-01 17:00:00' };
  await service.next('GET shift/list-employee-shift', { body: { data: [shift] } });
  store.dispatch(action);
  await waitFor(() => expect(schedule.mock.calls).toMatchObject([[{ id: 107 }], [{ id: 117 }]]));
});

test('a clock from the list of today’s shifts only leaves after what waits on the device', async () => {
  const CHECK = 'POST shift/check-out-shift';
  const clock = () =>
    new Promise<void>(end => store.dispatch(actions.requestEmployeeCheckoutShift({ id: 'on_call' }, end)));
  const sent = async () =>
    (await service.calls()).map(({ call }) => call).filter(call => call.startsWith('POST'));
  await keep('08:00:00');
  await service.next(OFFLINE_CLOCK, { lose: 'request' });
  const before = (await sent()).length;
  const failing = clock();
  await waitFor(() => expect(getShown().overlays).toMatchObject([{ name: 'CUSTOM_CONFIRM_MODAL' }]));
  navigation.back();
  await failing;
  expect((await sent()).slice(before)).toEqual([OFFLINE_CLOCK]);
  await clock();
  expect((await sent()).slice(before)).toEqual([OFFLINE_CLOCK, OFFLINE_CLOCK, CHECK]);
});

const closedByOthers = {
  data: { clock_type: 'clock_in', timekeeper_log: { id: 99, clock_type: 'clock_out', device: 'admin' } },
};

test.each([
  ['is not sent hours later', undefined],
  ['fails also after somebody else has closed the shift', closedByOthers],
])('a clock from the list of today’s shifts %s, if the phone sleeps before its turn', async (_, status) => {
  await keep('08:00:00');
  if (status) await service.next(STATUS, { body: status, times: 5 });
  await service.next(OFFLINE_CLOCK, { delay: 500 });
  const clocking = new Promise<void>(end =>
    store.dispatch(actions.requestEmployeeCheckoutShift({ id: 'on_call' }, end)),
  );
  await waitFor(async () => expect(await sentTimes()).toHaveLength(1));
  setWallClock(Date.now() + 3 * 3_600_000);
  await clocking;
  const failed = [{ props: { title: 'Clock in/out failed' } }];
  await waitFor(() => expect(getShown().overlays).toMatchObject(failed));
  expect(await service.calls('POST shift/check-out-shift')).toEqual([]);
});

test('a tap on which the phone has slept has not failed if the service has that clock by now', async () => {
  const log = { id: 99, clock_type: 'clock_in', device: 'mobile' } as const;
  jest.spyOn(position, 'read').mockImplementationOnce(async () => {
    await service.next(STATUS, {
      body: { data: { clock_type: 'clock_out', timekeeper_log: log } },
      times: 9,
    });
    setWallClock(Date.now() + 3 * 3_600_000);
    throw new Error('No position');
  });
  await new Promise<void>(end => store.dispatch(actions.requestEmployeeCheckinShift({ id: 'on_call' }, end)));
  await waitFor(() => expect(getStatus()?.clock_type).toBe('clock_out'));
  expect(getShown().overlays).toEqual([]);
  expect(await service.calls('POST shift/check-in-shift')).toEqual([]);
});

test('a clock-out from there first closes what was left open days ago, and tells that', async () => {
  const CLOSE = 'POST shift/auto-clock-out-on-next-day';
  const opened = { id: 3, clock_type: 'clock_in', time: '2027-01-03 08:00:00' } as const;
  const closed = { id: 4, clock_type: 'clock_out', time: '2027-01-03 17:00:00', device: 'admin' } as const;
  const open = { clock_type: 'clock_out', need_system_auto_clockout: 1, timekeeper_log: opened } as const;
  await service.next(STATUS, { body: { data: open } });
  await service.next(CLOSE, { body: { data: {} } });
  await service.next(STATUS, { body: { data: { clock_type: 'clock_in', timekeeper_log: closed } } });
  await new Promise<void>(end =>
    store.dispatch(actions.requestEmployeeCheckoutShift({ id: 'on_call' }, end)),
  );
  expect(getShown().overlays).toMatchObject([{ props: { content: 'You were clocked out already.' } }]);
  expect(await service.calls(CLOSE)).toHaveLength(1);
  expect(await service.calls('POST shift/check-out-shift')).toEqual([]);
});

test.each([
  ['a manager has removed the shift', undefined, 'Your clock-in is no longer recorded.'],
  [
    'a manager has entered the end',
    { id: 7, checkout_time: '2027-03-01 16:00:00' },
    'You were clocked out already.',
  ],
])('a clock-out from there is not taken for recorded if %s', async (_, employee_shift, told) => {
  const opened = { id: 3, clock_type: 'clock_in', time: '2027-03-01 08:00:00', employee_shift_id: 7 };
  const data = { clock_type: 'clock_in', timekeeper_log: { ...opened, employee_shift } };
  await service.next(STATUS, { body: { data }, times: 2 });
  await new Promise<void>(end => store.dispatch(actions.requestEmployeeCheckoutShift({ id: 7 }, end)));
  const content = expect.stringContaining(told);
  expect(getShown().overlays).toMatchObject([{ props: { content } }]);
});

test('a clock-out from there of time without a shift names none when it is kept on the device', async () => {
  store.dispatch(actions.changeOfflineModeReducer(true));
  await service.next(STATUS, { lose: 'request', times: 9 });
  store.dispatch(actions.requestEmployeeCheckoutShift({ id: 'on_call' }));
  await waitFor(() => expect(getShown().overlays).toMatchObject([{ name: 'OFFLINE_CLOCK' }]));
  answerOffline('clock_out');
  (await openCamera()).onCompleted(takePhoto());
  await waitFor(async () => expect(await listStored()).toHaveLength(1));
  const [{ shift, data } = {}] = await listStored();
  expect([shift, data]).toEqual([undefined, expect.not.objectContaining({ employee_shift_id: 'on_call' })]);
});

test('a sync sends the newest first, stops when there is no answer, and goes on with the next one', async () => {
  await keep('08:00:00', { date: '28/02/2027' });
  await keep('09:00:00');
  await keep('10:00:00');
  await keep('11:00:00', { user_id: '5002' });
  await keep('12:00:00', { shop_id: '2' });
  store.dispatch(actions.queryOfflineDataTimeSheet());
  await waitFor(() => expect(listTimes()).toEqual(['10:00:00', '09:00:00', '08:00:00']));
  expect(Object.keys(getDays())).toEqual(['01/03/2027', '28/02/2027']);

  await service.next(OFFLINE_CLOCK, { delay: 100 });
  await service.next(OFFLINE_CLOCK, { lose: 'request' });
  const getProgress = () => selectors.getSyncingAllStatus(store.getState());
  const shares = new Set<unknown>();
  store.subscribe(() => void (getProgress().isSyncing && shares.add(getProgress().percent)));
  const sync = (isBackgroundTask: boolean) =>
    store.dispatch(actions.syncOfflineTimeSheet({ isAll: true, isBackgroundTask }));
  sync(false);
  await waitFor(() => expect(listTimes()).toEqual(['09:00:00', '08:00:00']));
  await waitFor(() => expect(getProgress().isSyncing).toBe(false));
  expect(await sentTimes()).toEqual(['10:00:00', '09:00:00']);
  expect([...shares]).toEqual([0, 100 / 3]);
  expect(Object.values(selectors.getSyncingOfflineRecords(store.getState()))).toEqual([false, false]);

  // The network comes back while a sync is failing.
  await service.next(OFFLINE_CLOCK, { lose: 'request', delay: 100 });
  sync(true);
  await waitFor(() => expect(getProgress().isSyncing).toBe(true));
  sync(true);
  await waitFor(() => expect(getDays()).toEqual({}));
  expect(await sentTimes()).toEqual(['10:00:00', '09:00:00', '09:00:00', '09:00:00', '08:00:00']);
});

test('an event that is refused with several texts stays on the list with them, and the others are sent', async () => {
  await keep('08:00:00');
  await keep('09:00:00');
  const data = { error_code: '3', message: ['Too late', 'Ask your manager'] };
  await service.next(OFFLINE_CLOCK, { body: { error_code: 0, data } });
  store.dispatch(actions.syncOfflineTimeSheet({ isAll: true, isBackgroundTask: true }));
  await waitFor(() => expect(listTimes()).toEqual(['09:00:00']));
  expect(Object.values(getDays()).flat()[0]?.refusal).toBe('Too late\nAsk your manager');
});

test('a clock-in for a shift that was deleted meanwhile stays on the list with the reason', async () => {
  const [choice] = getStatus()?.employee_shifts ?? [];
  (await clockOffline({ shift: choice, clock_type: 'clock_in' })).onCompleted(takePhoto());
  await postRequest('shift/reject-shift', { user_id, id: choice?.shift.id });
  store.dispatch(actions.changeOfflineMode(false));
  await waitFor(() =>
    expect(Object.values(getDays()).flat()).toMatchObject([{ refusal: expect.stringMatching(/no longer/) }]),
  );
});

test('an accepted event is not sent again if it could not be deleted', async () => {
  await keep('08:00:00');
  const deleting = jest.spyOn(records, 'deleteForever').mockRejectedValue(new Error('database is locked'));
  const run = () => store.dispatch(actions.doBackgroundTask({ taskId: 'task' }));
  run();
  await waitFor(() => expect(backgroundTask.finish).toHaveBeenCalledTimes(1));
  expect(await listStored()).toHaveLength(1);
  deleting.mockRestore();
  run();
  await waitFor(async () => expect(await listStored()).toEqual([]));
  expect(await sentTimes()).toEqual(['08:00:00']);
});

test('what was tapped before a photo has not failed once that was sent, though the app ended in between', async () => {
  const now = Date.now();
  const status = 'clock_in';
  // The first tap had no answer, and the photo is taken to mean that one.
  await keep('08:00:00', { id: String(now), status, progress: { state: 'waiting', at: now - 60_000 } });
  await keep('07:59:30', { image: undefined, status, progress: { state: 'noted', at: now - 30_000 } });
  store.dispatch(actions.syncOfflineTimeSheet({ isAll: true }));
  await waitFor(async () => expect(await listEntries()).toEqual([]));
});

test('an event keeps its instant when the device moves to another time zone', async () => {
  const image = { name: 'moved.jpg', mime: 'image/jpeg', timezone: 'Asia/Ho_Chi_Minh' };
  await keep('08:00:00', { image });
  jest.spyOn(locale, 'getDeviceTimezone').mockReturnValue('Asia/Tokyo');
  store.dispatch(actions.syncOfflineTimeSheet({ isAll: true }));
  await waitFor(async () => expect(await service.clocks()).toMatchObject([{ time: '2027-03-01 08:00:00' }]));
});

test.each<[string, Partial<Plan>, string]>([
  ['with an error code', { body: { error_code: 7, message: 'Kỳ công đã khoá' } }, 'Kỳ công đã khoá'],
  ['in the data', { body: { data: { error_code: 1, message: 'Quá muộn' } } }, 'Quá muộn'],
  ['as too large', { status: 413 }, 'The upload is too large'],
])('an event that is refused %s stays with the reason, and holds up no other', async (_, plan, refusal) => {
  await keep('08:00:00');
  await keep('09:00:00');
  await service.next(OFFLINE_CLOCK, plan);
  const sync = (isBackgroundTask: boolean) =>
    store.dispatch(actions.syncOfflineTimeSheet({ isAll: true, isBackgroundTask }));
  sync(true);
  await waitFor(() => expect(Object.values(getDays()).flat()).toMatchObject([{ time: '09:00:00', refusal }]));
  sync(true);
  sync(false);
  await waitFor(() => expect(getDays()).toEqual({}));
  expect(await sentTimes()).toEqual(['09:00:00', '08:00:00', '09:00:00']);
});

test.each([
  ['newer, so it has arrived', undefined, 'mobile', 0],
  ['from before', 9001, 'mobile', 1],
  ['newer, but made by somebody else', undefined, 'admin', 1],
])('an event without an answer, where the last record is %s', async (_, lastId, device, count) => {
  store.dispatch(actions.clockShiftRequest({ clock_type: 'clock_in' }));
  await waitFor(() => expect(getStatus()?.clock_type).toBe('clock_out'));
  await keep('08:00:00', { status: 'clock_in', progress: { state: 'sent', last: { id: lastId } } });
  const timekeeper_log = { id: 9001, clock_type: 'clock_in', device };
  await service.next(STATUS, { body: { data: { clock_type: 'clock_out', timekeeper_log } } });
  store.dispatch(actions.syncOfflineTimeSheet({ isAll: true }));
  await waitFor(async () => expect(await listStored()).toEqual([]));
  expect(await sentTimes()).toHaveLength(count);
});

test('a shift from yesterday stays open while its clock-out is on the device', async () => {
  await keep('08:00:00');
  const data = { clock_type: 'clock_out', need_system_auto_clockout: 1, timekeeper_log: { id: 3 } } as const;
  await service.next(STATUS, { body: { data }, times: 9 });
  await service.next(OFFLINE_CLOCK, { lose: 'request' });
  const failedCallback = jest.fn();
  store.dispatch(actions.fetchClockedShiftStatusRequest({ isInitial: true, failedCallback }));
  await waitFor(() => expect(failedCallback).toHaveBeenCalled());
  expect((await service.calls()).filter(({ call }) => call.includes('auto-clock-out'))).toEqual([]);
});

const [fails, works] = [true, false];
test.each([
  ['at once without a network, where it is allowed', 'none', true, [fails], true],
  ['never without a network, where it is not allowed', 'none', false, [fails, fails, fails, fails], false],
  ['with the third failure in a row, whatever is allowed', 'wifi', false, [fails, fails, fails], true],
  ['not before', 'wifi', true, [fails, fails, works, fails, fails], false],
])('offline mode begins %s', async (_, type, is_clock_offline, outcomes, expected) => {
  jest.mocked(fetch).mockResolvedValue({ type } as NetInfoState);
  store.dispatch(actions.getShopSuccess({ clock_setting: { is_clock_offline } }));
  for (const hasFailed of [works, ...outcomes]) {
    store.dispatch(actions.changeOfflineMode(hasFailed));
    await new Promise(resolve => setTimeout(resolve, 10));
  }
  expect(selectors.getOfflineMode(store.getState())).toBe(expected);
});

test('what waits on the device does not leave in the name of whoever signs in meanwhile', async () => {
  await keep('08:00:00');
  await keep('09:00:00');
  await service.next(OFFLINE_CLOCK, { delay: 2_000 });
  store.dispatch(actions.syncOfflineTimeSheet({ isAll: true, isBackgroundTask: true }));
  const listSyncing = () => Object.values(selectors.getSyncingOfflineRecords(store.getState()));
  await waitFor(() => expect(listSyncing()).toEqual([true]));
  store.dispatch(actions.logout());
  await waitFor(() => expect(selectors.getUserOrganization(store.getState())).toBeUndefined());
  store.dispatch(actions.loginSuccess(service.tokens('manager')));
  await waitFor(() => expect(selectors.getUserOrganization(store.getState())?.user_id).toBe(5002));
  await waitFor(() => expect(listSyncing()).toEqual([false]));
  expect(await service.clocks()).toMatchObject([{ user_id: 5001 }]);
  expect(await listStored()).toMatchObject([{ time: '08:00:00' }]);
});

test('an event in the hour that comes twice says which one it means', async () => {
  jest.spyOn(locale, 'getDeviceTimezone').mockReturnValue('America/New_York');
  const camera = await clockOffline();
  await service.next(STATUS, { lose: 'request', times: 9 });
  camera.onCompleted({ ...takePhoto(), takenAt: new Date('2027-11-07T06:30:00Z') });
  await waitFor(() => expect(listTimes()).toEqual(['01:30:00']));
  expect(Object.values(getDays()).flat()[0]?.image.timezone).toBe('Etc/GMT+5');
});
