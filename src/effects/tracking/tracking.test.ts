import { waitFor } from '@testing-library/react-native';
import { File, Paths } from 'expo-file-system';
import { AppState } from 'react-native';
import { logFile } from '@/platform/files/logFile';
import { links } from '@/platform/links';
import { getShown } from '@/platform/navigation';
import { position } from '@/platform/position';
import { tracking } from '@/platform/position/tracking';
import type { TrackedFix, TrackingOptions } from '@/platform/position/tracking.types';
import { storage } from '@/platform/storage';
import { toServerTime } from '@/services/dates';
import { setApiToken, setRefreshToken } from '@/services/session';
import { StorageKeys } from '@/services/storageKeys';
import type { AppStore } from '@/services/store';
import { actions, type ClockStatus, type EmployeeShift, selectors } from '@/state';
import type { SignIn } from '../../../dev/service/signIns';
import { useStandIn } from '../../../tests/standIn';
import { startSignedIn } from '../../../tests/startSignedIn';
import { setWallClock } from '../../../tests/wallClock';
import { createEntry, forget, keep, keepWithPhoto, readEntries } from '../clock/journal';
import { outdateStatus } from '../clock/shown';
import type { TrackerLocation } from './track';
import { followShift, trackPositions } from './trackPositions';

const service = useStandIn();
const STATUS = 'GET shift/status-clock-in-out-shift';
const UPLOAD = 'POST employee/employee-tracker-v3';
let store: AppStore;
let shift: EmployeeShift;
/** When the first position is read. */
let start: number;
/** The options with which the phone is tracking, if it is. */
let running: TrackingOptions | undefined;

const getStatus = () => selectors.getClockInOutStatus(store.getState()) ?? {};

/** Each test begins later than the last one has ended, as the app counts the minutes since then. */
let begun = Date.now();

beforeEach(async () => {
  begun += 120_000;
  setWallClock(begun);
  await storage.removeItem(StorageKeys.TRACKED_WAY);
  running = undefined;
  jest.spyOn(position.permission, 'check').mockResolvedValue('granted');
  jest.spyOn(position, 'read').mockImplementation(async () => fix(0));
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
  await waitFor(() => expect(running).toBeDefined());
  shift = getStatus().current_employee_shift as EmployeeShift;
  start = Date.now();
});
afterEach(() => jest.restoreAllMocks());

/** The position this many minutes after the start. */
const fix = (minute: number, metresNorth = 80 * minute): TrackedFix => ({
  uuid: `minute ${minute}`,
  latitude: 10.8 + metresNorth / 111_190,
  longitude: 106.7,
  accuracy: 8,
  timestamp: start + minute * 60_000,
  mocked: false,
  batteryLevel: 0.5,
});

/** From now on, the service tells this status. Resolves to the whole of it. */
async function change(changes: ClockStatus) {
  const data = { ...getStatus(), ...changes };
  await service.next(STATUS, { body: { data }, times: 99 });
  return data;
}
/** Resolves once tracking fits what is now known. */
async function learn(changes: ClockStatus) {
  store.dispatch(actions.fetchClockedShiftStatusSuccess({ data: await change(changes) }));
  await followShift();
}
const closedAt = (minute: number): ClockStatus => ({
  clock_type: 'clock_in',
  timekeeper_log: { id: 1, clock_type: 'clock_out', time: toServerTime(new Date(start + minute * 60_000)) },
});

async function signOut() {
  store.dispatch(actions.logout());
  await waitFor(() => expect(selectors.getUser(store.getState())).toBeUndefined());
}
async function signIn(who: SignIn) {
  await setApiToken(service.tokens(who).api_token);
  store.dispatch(actions.fetchUserOrganization());
  await waitFor(() => expect(selectors.getUserOrganization(store.getState())).toBeDefined());
}

async function closeDialog(button: string) {
  const find = () => getShown().overlays.find(({ props }) => props && button in props);
  await waitFor(() => expect(find()).toBeDefined());
  (find()?.props as Readonly<Record<string, () => void>> | undefined)?.[button]?.();
}

function goTo(minute: number) {
  begun = fix(minute).timestamp;
  setWallClock(begun);
}
/** The phone tells where it has been, when the last of these minutes has come. */
async function walk(...minutes: readonly number[]) {
  goTo(Math.max(...minutes));
  await trackPositions(minutes.map(minute => fix(minute)));
}

interface Upload {
  readonly shift: { readonly id: string };
  readonly points: readonly TrackerLocation[];
}

/** What was sent with each call. */
const uploads = async () =>
  (await service.calls(UPLOAD)).map(({ fields }) => Object.fromEntries(fields) as unknown as Upload);
const sent = async () => (await uploads()).map(({ points }) => points.map(({ uuid }) => uuid));

test('positions are sent from the second on, each time with a valid token', async () => {
  expect(running).toEqual({
    distance: 50,
    title: 'Hoxly',
    body: 'Hoxly uses your location during your shift',
  });
  await walk(0);
  expect(await sent()).toEqual([]);

  const { api_token, refresh_token } = service.expiredTokens('openShift');
  await Promise.all([setApiToken(api_token), setRefreshToken(refresh_token)]);
  await walk(1);
  const { id, start_time, end_time } = shift;
  const point = {
    is_moving: true,
    accuracy: 8,
    battery_level: '0.5',
    shiftId: id,
    shiftStartTime: start_time,
  };
  expect(await uploads()).toMatchObject([
    {
      points: [point, { ...point, timestamp: new Date(start + 60_000).toISOString() }],
      shift: { id, start_time, end_time },
    },
  ]);
  await walk(2);
  expect(await sent()).toEqual([['minute 0', 'minute 1']]);
});

test('impossible, repeated and earlier positions are left out, and do not count for the distance', async () => {
  goTo(3);
  await trackPositions([fix(-30), fix(0), fix(1), fix(1), fix(2, 50_000), fix(3)]);
  const [{ points } = { points: [] }] = await uploads();
  expect(points.map(({ uuid, odometer }) => [uuid, Math.round(odometer)])).toEqual([
    ['minute 0', 0],
    ['minute 1', 80],
    ['minute 3', 240],
  ]);
});

test('on the road, the service is asked and told once a minute, and the rest after a clock-out', async () => {
  const before = (await service.calls(STATUS)).length;
  for (let count = 0; count < 40; count++) await walk(count / 20);
  expect((await service.calls(STATUS)).length - before).toBe(2);
  expect((await sent()).map(({ length }) => length)).toEqual([2, 20]);

  goTo(3);
  await learn(closedAt(2.5));
  expect((await sent()).flat()).toHaveLength(40);
});

test('a phone whose clock was ahead loses no position once that is mended', async () => {
  await walk(180, 181);
  await walk(3, 4);
  expect(await sent()).toHaveLength(2);
});

test('positions lost with the network are sent again, refused ones are not', async () => {
  await learn({ current_employee_shift: { ...shift, id: 'deleted' } });
  await service.next(UPLOAD, { lose: 'request' });
  await walk(0, 1);
  await learn({ current_employee_shift: shift });
  await walk(2, 3);
  await walk(4, 5);
  expect((await sent()).flat().join()).toBe(
    [0, 1, 0, 1, 2, 3, 4, 5].map(minute => `minute ${minute}`).join(),
  );
});

test('support can read why somebody wasn’t followed, but not where they were', async () => {
  const append = jest.spyOn(logFile, 'append');
  await service.next(UPLOAD, { lose: 'request' });
  await walk(0, 1);
  await learn(closedAt(1));
  jest.mocked(position.permission.check).mockResolvedValue('blocked');
  await learn({ clock_type: 'clock_out', timekeeper_log: undefined });
  jest.mocked(position.permission.check).mockResolvedValue('granted');
  await followShift();
  const lines = append.mock.calls.flat().filter(line => line.startsWith('tracking: '));
  expect([...new Set(lines)]).toEqual([
    'tracking: not sent: Error: Network request failed',
    'tracking: stopped',
    'tracking: the permission to read the position is missing',
    'tracking: started',
  ]);
});

test('positions for which the system has started the script wait for the session', async () => {
  await setApiToken('');
  const done = trackPositions([fix(0), fix(1)]);
  store.dispatch(actions.loginSuccess(service.tokens('openShift')));
  await done;
  expect(await sent()).toHaveLength(1);
});

test('once somebody else has closed the shift, no position from after that leaves the phone', async () => {
  await change(closedAt(1.5));
  await walk(0, 1, 30, 31);
  expect(running).toBeUndefined();
  await walk(61, 62);
  expect(await sent()).toEqual([['minute 0', 'minute 1']]);
});

test('what comes while positions are sent may be from after the end, and waits for the next look', async () => {
  await service.next(UPLOAD, { delay: 300 });
  const sending = walk(0, 1);
  await waitFor(async () => expect(await service.calls(UPLOAD)).toHaveLength(1));
  await change(closedAt(1.5));
  await Promise.all([sending, walk(2, 3)]);
  await walk(5);
  expect(running).toBeUndefined();
  expect(await sent()).toEqual([['minute 0', 'minute 1']]);
});

test('nothing is sent on the word of a status that came too late to count', async () => {
  const data = { ...getStatus(), ...closedAt(1.5) };
  await service.next(STATUS, { body: { data }, delay: 300, times: 99 });
  const before = (await service.calls(STATUS)).length;
  const sending = walk(0, 1, 30, 31);
  await waitFor(async () => expect((await service.calls(STATUS)).length).toBeGreaterThan(before));
  outdateStatus();
  await sending;
  expect(await sent()).toEqual([]);
  await walk(61, 62);
  expect(await sent()).toEqual([['minute 0', 'minute 1']]);
});

test('who has no network while they are out for lunch isn’t followed there', async () => {
  await service.next(STATUS, { lose: 'request' });
  await walk(10, 20);
  const time = toServerTime(new Date(fix(25).timestamp));
  await change({ timekeeper_log: { id: 99, clock_type: 'clock_in', time } });
  await walk(30);
  await walk(40, 50);
  expect(await sent()).toEqual([['minute 40', 'minute 50']]);
});

test('as long as nobody can tell whether the shift is open, positions wait', async () => {
  await service.next(STATUS, { status: 500 });
  await walk(0, 1);
  expect(await sent()).toEqual([]);
  await walk(2);
  expect(await sent()).toEqual([['minute 0', 'minute 1', 'minute 2']]);
});

test('after an empty status, the next position asks again', async () => {
  store.dispatch(actions.fetchClockedShiftStatusSuccess({ data: {} }));
  await walk(1);
  await walk(2, 3);
  expect(await sent()).toEqual([['minute 2', 'minute 3']]);
});

test('the background task finds out that the workplace doesn’t want to know any more', async () => {
  await service.next(UPLOAD, { lose: 'request' });
  await walk(0, 1);
  await change({ clock_setting: { is_location_tracking: 0 } });
  store.dispatch(actions.doBackgroundTask({ taskId: 'task' }));
  await waitFor(() => expect(running).toBeUndefined());
  await walk(2, 3);
  expect(await sent()).toHaveLength(1);
});

test('nothing is kept while somebody may leave, nor after they have', async () => {
  const leaving = createEntry(new Date(), { state: 'noted', status: 'clock_out' });
  await keep(leaving);
  await walk(0, 1);
  expect(running).toBeDefined();
  await forget(leaving);
  await walk(2, 3);
  await keep({ ...leaving, state: 'failed' });
  await walk(4, 5);
  expect(running).toBeUndefined();
  expect(await sent()).toEqual([['minute 2', 'minute 3']]);
  await forget(leaving);
});

test('who wants to leave isn’t followed any more, even if the service refuses it', async () => {
  const answer = { data: { error_code: 1, message: 'Not from here' } };
  await service.next('POST shift/clock-in-out-shift', { body: answer });
  store.dispatch(actions.clockShiftRequest({ clock_type: 'clock_out', shift: { shift } }));
  await waitFor(() => expect(running).toBeUndefined());
  await closeDialog('onPressOkButton');
  await waitFor(async () => expect(await readEntries()).toEqual([]));
  await learn({});
  expect(running).toBeUndefined();

  await signOut();
  await signIn('openShift');
  store.dispatch(actions.fetchClockedShiftStatusRequest());
  await waitFor(() => expect(getStatus().clock_type).toBe('clock_out'));
  await followShift();
  expect(running).toBeUndefined();

  await learn({
    timekeeper_log: { id: 7, clock_type: 'clock_in', time: toServerTime(new Date(start + 60_000)) },
  });
  expect(running).toBeDefined();
});

test('who comes back from lunch elsewhere is followed for all of the afternoon', async () => {
  const lunch = createEntry(new Date(), { state: 'recorded', status: 'clock_out' });
  await keep(lunch);
  store.dispatch(actions.fetchClockedShiftStatusSuccess({ data: { ...getStatus(), ...closedAt(0) } }));
  await waitFor(() => expect(running).toBeUndefined());
  const time = toServerTime(new Date(start + 60_000));
  await learn({ clock_type: 'clock_out', timekeeper_log: { id: 7, clock_type: 'clock_in', time } });
  await walk(2, 3);
  await walk(4, 5);
  expect(running).toBeDefined();
  expect((await sent()).flat()).toHaveLength(4);
  await forget(lunch);
});

test('who leaves without a network is followed no further', async () => {
  await service.next(STATUS, { status: 500, times: 9 });
  await service.next('POST shift/clock-in-out-shift', { lose: 'request' });
  store.dispatch(actions.clockShiftRequest({ clock_type: 'clock_out', shift: { shift } }));
  await waitFor(() => expect(running).toBeUndefined());
  await closeDialog('onPressRightButton');
  for (const entry of await readEntries()) await forget(entry);
});

test('positions wait for a clock-in that has still to arrive', async () => {
  await change(closedAt(0));
  const photo = new File(Paths.cache, 'photo.jpg');
  photo.write('photo');
  const image = { name: 'clock-in.jpg', mime: 'image/jpeg' };
  const clockIn = createEntry(new Date(), { state: 'waiting', status: 'clock_in', image });
  await keepWithPhoto(clockIn, photo.uri);
  await service.next('POST shift/clock-in-out-shift-offline', { lose: 'request' });
  await walk(0, 1);
  expect(running).toBeDefined();
  expect(await sent()).toEqual([]);
  await forget(clockIn);
});

test('the way of the morning outlives the arrival of its clock-in', async () => {
  const yesterday = createEntry(new Date(start - 57_600_000), {
    id: '1',
    state: 'recorded',
    status: 'clock_out',
  });
  await keep(yesterday);
  store.dispatch(actions.fetchClockedShiftStatusSuccess({ data: { ...getStatus(), ...closedAt(-960) } }));
  await waitFor(() => expect(running).toBeUndefined());

  const photo = new File(Paths.cache, 'photo.jpg');
  photo.write('photo');
  const image = { name: 'morning.jpg', mime: 'image/jpeg' };
  await keepWithPhoto(createEntry(new Date(), { state: 'waiting', status: 'clock_in', image }), photo.uri);
  const data = { clock_type: 'clock_out', current_employee_shift: shift } as const;
  store.dispatch(actions.fetchClockedShiftStatusSuccess({ data }));
  await waitFor(() => expect(running).toBeDefined());
  await service.next('POST shift/clock-in-out-shift-offline', { lose: 'request' });
  await walk(1, 2);
  expect(await sent()).toEqual([]);

  await change({ timekeeper_log: { id: 9, clock_type: 'clock_in', time: toServerTime(new Date(start)) } });
  await walk(4);
  expect((await sent()).flat()).toEqual(['minute 1', 'minute 2', 'minute 4']);
  await forget(yesterday);
});

test('a full phone doesn’t keep anybody from leaving, and forgets where they were', async () => {
  await service.next(UPLOAD, { lose: 'request' });
  await walk(0, 1, 2);
  const { setItem } = storage;
  Object.assign(storage, { setItem: () => Promise.reject(new Error('No space')) });
  await learn(closedAt(1));
  Object.assign(storage, { setItem });
  expect(running).toBeUndefined();
  await trackPositions([]);
  expect(await sent()).toHaveLength(1);
});

test('after a clock-in without a network, the workplace’s last wish counts', async () => {
  await learn(closedAt(0));
  store.dispatch(actions.fetchClockedShiftStatusSuccess({}));
  const data = { clock_type: 'clock_out', current_employee_shift: shift } as const;
  store.dispatch(actions.fetchClockedShiftStatusSuccess({ data }));
  await waitFor(() => expect(running).toBeDefined());
});

test('Android is not asked to start in the background what goes on there by itself', async () => {
  jest.mocked(tracking.start).mockClear();
  const { currentState } = AppState;
  Object.assign(AppState, { currentState: 'background' });
  await followShift();
  Object.assign(AppState, { currentState });
  expect(tracking.start).not.toHaveBeenCalled();
  await followShift();
  expect(tracking.start).toHaveBeenCalled();
});

test('the next user inherits neither the tracking nor the positions', async () => {
  await walk(0);
  const track = await storage.getItem(StorageKeys.TRACKED_WAY);
  // This is still running when the user signs out.
  const late = followShift();
  await Promise.all([signOut(), late]);
  expect(running).toBeUndefined();
  expect(await storage.getItem(StorageKeys.TRACKED_WAY)).toBeNull();

  // Not even if it could not be removed.
  await storage.setItem(StorageKeys.TRACKED_WAY, track ?? '');
  await signIn('employee');
  await learn({
    clock_type: 'clock_out',
    current_employee_shift: shift,
    clock_setting: { is_location_tracking: 1 },
  });
  await walk(1);
  expect(await sent()).toEqual([]);
});

test('who signs in during a look doesn’t get the status of the last user', async () => {
  await service.next(STATUS, { delay: 300 });
  const looking = walk(0, 1);
  await signOut();
  await signIn('employee');
  await looking;
  expect(getStatus()).toEqual({});
});

test.each([
  ['denied', 'asks again', () => jest.spyOn(tracking.permission, 'request').mockResolvedValue('granted')],
  ['blocked', 'opens the settings', () => jest.spyOn(links, 'openAppSettings').mockResolvedValue()],
] as const)('with permission %s, one dialog after the start of tracking %s', async (status, _, prepare) => {
  jest.mocked(tracking.permission.check).mockResolvedValue(status);
  const remedy = prepare();
  running = undefined;
  await followShift();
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
