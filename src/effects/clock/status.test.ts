import { renderHook, waitFor } from '@testing-library/react-native';
import { getShown } from '@/platform/navigation';
import { watchShown } from '@/platform/navigation/shown';
import { records } from '@/platform/storage/records';
import { useNotice } from '@/services/notices';
import type { AppStore } from '@/services/store';
import { actions, type ClockStatus, selectors } from '@/state';
import { useStandIn } from '../../../tests/standIn';
import { registerBlank } from '../../../tests/startApp';
import { startSignedIn } from '../../../tests/startSignedIn';
import { listEntries } from './journal';
import { outdateStatus } from './shown';
import { Tap } from './tap';

jest.mock('@/platform/position', () => require('../../../tests/position'));

const service = useStandIn();
const STATUS = 'GET shift/status-clock-in-out-shift';
const CLOSE = 'POST shift/auto-clock-out-on-next-day';
const shift = { id: 7, name: 'Ca sáng' };
let store: AppStore;
beforeEach(async () => {
  store = await startSignedIn('openShift');
});

const getStatus = () => selectors.getClockInOutStatus(store.getState());
const sent = async () => (await service.calls()).filter(({ call }) => [STATUS, CLOSE].includes(call));

type Query = Parameters<typeof actions.fetchClockedShiftStatusRequest>[0];

/** Loads the status, and returns whether that has worked. */
const load = (query?: Query) =>
  new Promise<boolean>(resolve =>
    store.dispatch(
      actions.fetchClockedShiftStatusRequest({
        ...query,
        successCallback: () => resolve(true),
        failedCallback: () => resolve(false),
      }),
    ),
  );

test('a load sends its options, and only a quiet one shows no spinner', async () => {
  const seen = new Set<string>();
  const stop = watchShown(() => {
    for (const { name } of getShown().overlays) seen.add(name);
  });
  await load();
  expect([...seen]).toEqual(['SPINNER']);
  expect(getShown().overlays).toEqual([]);
  seen.clear();
  await load({ isInitial: true, isShowButton: true, timekeeperlog_id: 9 });
  expect(seen.size).toBe(0);
  stop();
  const [first, second] = await sent();
  expect(first?.query).toEqual({ timekeeper_device: 'mobile', is_show_button: '0' });
  expect(second?.query).toEqual({
    timekeeper_device: 'mobile',
    is_show_button: '1',
    timekeeper_log_id: '9',
    isInitial: 'true',
  });
});

test.each<[string, ClockStatus, boolean]>([
  ['an open shift', { clock_type: 'clock_out', current_employee_shift: shift }, true],
  ['a clock-out without a shift', { clock_type: 'clock_out' }, false],
  ['a clock-in', { clock_type: 'clock_in' }, false],
])('after a failed load %s still shows: %s', async (_, data, stays) => {
  store.dispatch(actions.fetchClockedShiftStatusSuccess({ data }));
  await service.next(STATUS, { status: 500 });
  expect(await load()).toBe(false);
  expect(getStatus()).toEqual(stays ? data : undefined);
  expect(getShown().overlays).toEqual([]);
  expect(renderHook(useNotice).result.current?.text).toMatch(/^Not sent/);
});

test('a load that fails late doesn’t hide the clock that was made meanwhile', async () => {
  await service.next(STATUS, { delay: 1000, status: 500 });
  const loading = load({ isInitial: true });
  store.dispatch(actions.clockShiftRequest({ clock_type: 'clock_out' }));
  await waitFor(() => expect(getStatus()?.clock_type).toBe('clock_in'));
  expect(await loading).toBe(false);
  expect(getStatus()?.clock_type).toBe('clock_in');
  expect(selectors.isClockStatusOutdated(store.getState())).toBe(false);
});

test('who wants to clock is told if the service doesn’t say what comes next', async () => {
  await service.next(STATUS, { body: { data: {} } });
  await load();
  expect(renderHook(useNotice).result.current?.text).toMatch(/^Not sent/);
});

test.each([
  ['is closed first', { body: { data: { id: 4 } } }, 'clock_in', [STATUS, CLOSE, STATUS]],
  ['stays when that fails', { status: 500 }, 'clock_out', [STATUS, CLOSE]],
] as const)('a shift left open on an earlier day %s', async (_, plan, next, calls) => {
  const data = { clock_type: 'clock_out', need_system_auto_clockout: 1, timekeeper_log: { id: 3 } };
  await service.next(STATUS, { body: { data } });
  await service.next(STATUS, { body: { data: { clock_type: 'clock_in' } } });
  await service.next(CLOSE, plan);
  await load();
  expect(getStatus()?.clock_type).toBe(next);
  expect((await sent()).map(({ call }) => call)).toEqual(calls);
});

test('only the first quiet load reports a face that was not recognised', async () => {
  registerBlank('FACE_NOT_RECOGNISED');
  const error_message = { shift_name: 'Ca sáng', time: '07:02' };
  await service.next(STATUS, { body: { data: { clock_type: 'clock_in', error_message } }, times: 3 });
  await load();
  expect(getShown().overlays).toEqual([]);
  await load({ isInitial: true });
  await load({ isInitial: true });
  expect(getShown().overlays).toMatchObject([{ name: 'FACE_NOT_RECOGNISED', props: error_message }]);
});

test('home takes over the status that was asked for before it was drawn, but not if it is out of date by then', async () => {
  const api_token = service.tokens('openShift').api_token;
  store.dispatch(actions.fetchClockedShiftStatusSuccess({}));
  await new Promise(callback => store.dispatch(actions.loginSuccess({ api_token, callback })));
  outdateStatus();
  const seen = [];
  for (let loads = 0; loads < 2; loads++) {
    await load({ isInitial: true, isShowButton: true });
    seen.push([(await sent()).length, selectors.isClockStatusOutdated(store.getState())]);
  }
  expect(seen).toEqual([
    [1, true],
    [2, false],
  ]);
});

test('what is recorded while the status is being read was not removed by a manager', async () => {
  const timekeeper_log = { id: 1, clock_type: 'clock_in' } as const;
  await service.next(STATUS, { delay: 400, body: { data: { clock_type: 'clock_out', timekeeper_log } } });
  const { listByUser } = records;
  const reading = jest.spyOn(records, 'listByUser').mockImplementation(async user => {
    await new Promise(resolve => setTimeout(resolve, 300));
    return listByUser(user);
  });
  const before = (await sent()).length;
  const loaded = load({ isInitial: true });
  await waitFor(async () => expect((await sent()).length).toBeGreaterThan(before));
  const tap = new Tap('clock_out');
  await tap.become({ state: 'recorded', last: { id: 1 } });
  await loaded;
  reading.mockRestore();
  expect(await listEntries()).toMatchObject([{ id: tap.entry.id, state: 'recorded' }]);
});

test('a clock that has just left may still arrive, so home looks again', async () => {
  const tap = new Tap('clock_in');
  const seen = [];
  for (const minutes of [0, 2]) {
    await service.next(STATUS, { body: { data: { clock_type: 'clock_in' } }, times: 2 });
    await tap.become({ state: 'sent', data: {}, at: Date.now() - minutes * 60_000 });
    await load({ isInitial: true });
    seen.push(selectors.isClockStatusOutdated(store.getState()));
  }
  expect(seen).toEqual([true, false]);
});
