import { waitFor } from '@testing-library/react-native';
import { links } from '@/platform/links';
import { getShown } from '@/platform/navigation';
import { position } from '@/platform/position';
import { tracking } from '@/platform/position/tracking';
import type { TrackedFix, TrackingOptions } from '@/platform/position/tracking.types';
import { toServerTime } from '@/services/dates';
import { setApiToken, setRefreshToken } from '@/services/session';
import type { AppStore } from '@/services/store';
import { actions, type ClockStatus, type EmployeeShift, selectors } from '@/state';
import { useStandIn } from '../../../tests/standIn';
import { startSignedIn } from '../../../tests/startSignedIn';
import type { TrackerLocation } from './track';
import { followShift } from './tracking';
import { trackPositions } from './trackPositions';

const service = useStandIn();
const UPLOAD = 'POST employee/employee-tracker-v3';
const clock_setting = { is_location_tracking: 1, distance: 80 };
const START = Date.now() - 3_600_000;
let store: AppStore;
let shift: EmployeeShift;
/** The options with which the phone is tracking, if it is. */
let running: TrackingOptions | undefined;

beforeEach(async () => {
  running = undefined;
  jest.spyOn(position.permission, 'check').mockResolvedValue('granted');
  jest.spyOn(tracking, 'isOn').mockImplementation(async () => !!running);
  jest.spyOn(tracking, 'start').mockImplementation(async options => {
    running = options;
  });
  jest.spyOn(tracking, 'stop').mockImplementation(async () => {
    running = undefined;
  });
  jest.spyOn(tracking.permission, 'check').mockResolvedValue('granted');

  store = await startSignedIn('openShift');
  store.dispatch(actions.fetchClockedShiftStatusRequest());
  const findShift = () => selectors.getClockInOutStatus(store.getState())?.current_employee_shift;
  await waitFor(() => expect(findShift()).toBeDefined());
  shift = findShift() as EmployeeShift;
});
afterEach(() => jest.restoreAllMocks());

/** The position this many minutes after the start. */
const fix = (minute: number, metresNorth = 80 * minute): TrackedFix => ({
  uuid: `minute ${minute}`,
  latitude: 10.8 + metresNorth / 111_190,
  longitude: 106.7,
  accuracy: 8,
  timestamp: START + minute * 60_000,
  mocked: false,
  batteryLevel: 0.5,
});

/** Resolves once tracking fits what is now known. */
function learn(data?: ClockStatus) {
  store.dispatch(actions.fetchClockedShiftStatusSuccess({ data }));
  return followShift();
}
const begin = (current_employee_shift = shift) =>
  learn({ clock_type: 'clock_out', current_employee_shift, clock_setting });

interface Upload {
  readonly shift: { readonly id: string };
  readonly points: readonly TrackerLocation[];
}

/** The ids of the positions sent with each call. */
async function sent() {
  const calls = (await service.calls()).filter(({ call }) => call === UPLOAD);
  return calls.map(({ fields }) =>
    (Object.fromEntries(fields) as unknown as Upload).points.map(({ uuid }) => uuid),
  );
}

test('positions are sent from the second on, each time with a valid token', async () => {
  await begin();
  expect(running).toEqual({
    distance: 80,
    title: 'Hoxly',
    body: 'Hoxly uses your location during your shift',
  });
  await trackPositions([fix(0)]);
  expect(await sent()).toEqual([]);

  const { api_token, refresh_token } = service.expiredTokens('openShift');
  await Promise.all([setApiToken(api_token), setRefreshToken(refresh_token)]);
  await trackPositions([fix(1)]);
  const { id, start_time, end_time } = shift;
  const point = {
    is_moving: true,
    accuracy: 8,
    battery_level: '0.5',
    shiftId: id,
    shiftStartTime: start_time,
  };
  expect((await service.calls()).at(-1)).toMatchObject({
    call: UPLOAD,
    fields: [
      ['points', [point, { ...point, timestamp: new Date(START + 60_000).toISOString() }]],
      ['shift', { id, start_time, end_time }],
    ],
  });
  await trackPositions([fix(2)]);
  expect(await sent()).toEqual([['minute 0', 'minute 1']]);
});

test('impossible and repeated positions are left out, and do not count for the distance', async () => {
  await begin();
  await trackPositions([fix(0), fix(1), fix(1), fix(2, 50_000), fix(3)]);
  const [, points] = (await service.calls()).at(-1)?.fields[0] ?? [];
  expect((points as TrackerLocation[]).map(({ uuid, odometer }) => [uuid, Math.round(odometer)])).toEqual([
    ['minute 0', 0],
    ['minute 1', 80],
    ['minute 3', 240],
  ]);
});

test('positions lost with the network are sent again, refused ones are not', async () => {
  await begin({ ...shift, id: 'deleted' });
  await service.next(UPLOAD, { lose: 'request' });
  await trackPositions([fix(0), fix(1)]);
  await begin();
  await trackPositions([fix(2), fix(3)]);
  const old = ['minute 0', 'minute 1'];
  expect(await sent()).toEqual([old, old, ['minute 2', 'minute 3']]);
});

test('positions for which the system has started the script wait for the session', async () => {
  await begin();
  await setApiToken('');
  const done = trackPositions([fix(0), fix(1)]);
  store.dispatch(actions.loginSuccess(service.tokens('openShift')));
  await done;
  expect(await sent()).toHaveLength(1);
});

test.each<[string, ClockStatus, boolean]>([
  ['a clock event without settings', { clock_type: 'clock_out' }, true],
  ['a clock-out, which may name the shift', { clock_type: 'clock_in' }, false],
  ['work without a shift', { clock_type: 'clock_out', current_employee_shift: { id: 'on_call' } }, false],
  ['a workplace that no longer wants it', { clock_type: 'clock_out', clock_setting: {} }, false],
])('after %s somebody is followed: %s', async (_, status, isOn) => {
  await begin();
  await learn({ current_employee_shift: shift, ...status });
  expect(!!running).toBe(isOn);
});

test('what came after a shift that somebody else has closed is not sent', async () => {
  await begin();
  await service.next(UPLOAD, { lose: 'request' });
  await trackPositions([fix(0), fix(1), fix(30), fix(31)]);
  const time = toServerTime(new Date(START + 90_000));
  await learn({ clock_type: 'clock_in', timekeeper_log: { id: 1, clock_type: 'clock_out', time } });
  await trackPositions([fix(61)]);
  expect((await sent()).slice(1)).toEqual([['minute 0', 'minute 1']]);
});

test('the background task finds out that somebody else has closed the shift', async () => {
  await begin();
  await service.next('GET shift/status-clock-in-out-shift', { body: { data: { clock_type: 'clock_in' } } });
  store.dispatch(actions.doBackgroundTask({ taskId: 'task' }));
  await waitFor(() => expect(running).toBeUndefined());
});

test('the next user inherits neither the tracking nor the positions', async () => {
  await begin();
  await trackPositions([fix(0)]);
  // This is still running when the user signs out.
  const late = followShift();
  store.dispatch(actions.logout());
  await late;
  await waitFor(() => expect(selectors.getUser(store.getState())).toBeUndefined());
  expect(running).toBeUndefined();

  await setApiToken(service.tokens('employee').api_token);
  await begin();
  await trackPositions([fix(1)]);
  expect(await sent()).toEqual([]);
});

test.each([
  ['denied', 'asks again', () => jest.spyOn(tracking.permission, 'request').mockResolvedValue('granted')],
  ['blocked', 'opens the settings', () => jest.spyOn(links, 'openAppSettings').mockResolvedValue()],
] as const)('with permission %s, one dialog after the start of tracking %s', async (status, _, prepare) => {
  jest.mocked(tracking.permission.check).mockResolvedValue(status);
  const remedy = prepare();
  await begin();
  expect(running).toBeDefined();
  const dialogs = () => getShown().overlays.map(({ props }) => props as { onPressLeftButton(): void });
  await waitFor(() =>
    expect(dialogs()).toMatchObject([
      { title: 'Allow Hoxly to access this device’s location in the background?' },
    ]),
  );
  dialogs()[0]?.onPressLeftButton();
  await waitFor(() => expect(remedy).toHaveBeenCalled());
  await followShift();
  expect(dialogs()).toEqual([]);
});
