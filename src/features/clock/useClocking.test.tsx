import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { forget, listEntries } from '@/effects/clock/journal';
import { getShown, navigation } from '@/platform/navigation';
import { dayjs } from '@/services/dates/dayjs';
import type { SystemConfirm } from '@/services/notices/overlays';
import type { AppStore } from '@/services/store';
import { actions, type ClockStatus, selectors } from '@/state';
import { returnToApp } from '../../../tests/returnToApp';
import { useStandIn } from '../../../tests/standIn';
import { openedScreen, registerBlank, shownScreens } from '../../../tests/startApp';
import { startSignedIn } from '../../../tests/startSignedIn';
import { setWallClock } from '../../../tests/wallClock';
import { useClocking } from './useClocking';

jest.mock('@/platform/position', () => require('../../../tests/position'));

const service = useStandIn();
const CLOCK = 'POST shift/clock-in-out-shift';
const STATUS = 'GET shift/status-clock-in-out-shift';
const CLOSE = 'POST shift/auto-clock-out-on-next-day';
let store: AppStore;
const home = { onLoadClockStatusFailed: jest.fn(), getDataWhoisWorking: jest.fn() };

type Answers = { onPressLeftButton(answer?: unknown): void };
const confirm = (answer?: unknown) => (openedScreen().props as Answers).onPressLeftButton(answer);
const opened = (name: string) => waitFor(() => expect(openedScreen().name).toBe(name));

/** Returns the handler of the clock button, for a user with this clock status. */
async function openHome(status: ClockStatus) {
  jest.clearAllMocks();
  store = await startSignedIn('employee');
  registerBlank('SHIFT_SELECT_MODAL', 'PROMPT_MODAL', 'OFFLINE_CLOCK');
  store.dispatch(actions.fetchClockedShiftStatusSuccess({ data: status }));
  await service.next(STATUS, { body: { data: status }, times: 9 });
  await service.next(CLOCK, { body: { data: { next_clock_type: 'clock_in' } } });
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  return renderHook(() => useClocking(home), { wrapper }).result.current.razIdarDay;
}

/** The clock-in or clock-out that the service received, if any. */
async function findClock() {
  const clocks = await service.calls(CLOCK);
  expect(clocks.length).toBeLessThan(2);
  if (!clocks[0]) return;
  const { employee_shift_id, reason, clock_type } = Object.fromEntries(clocks[0].fields);
  return { employee_shift_id, reason, clock_type };
}
const clocked = (expected: object) => waitFor(async () => expect(await findClock()).toEqual(expected));

const shift = { id: 7, name: 'Ca sáng', start_time: '2026-03-02 07:00:00' };
const onCall = { id: 'on_call' };

test.each<[string, ClockStatus, object]>([
  ['a shift', { current_employee_shift: shift }, { employee_shift_id: '7' }],
  ['time without a shift', { current_employee_shift: { ...onCall, is_reason: 1 } }, {}],
])('a clock-out ends %s without a question, and two taps are one', async (_, status, expected) => {
  const tap = await openHome({ clock_type: 'clock_out', ...status });
  await Promise.all([tap(), tap()]);
  await clocked({ clock_type: 'clock_out', ...expected });
  expect(shownScreens()).toEqual(['INTRO']);
});

test.each([
  ['soon_clockout', "You're clocking out early. Please enter a reason"],
  ['', 'Do you want to go ahead and clock out?'],
])('a clock-out that needs a reason (%s) asks for it', async (reason_code, content) => {
  const current_employee_shift = { ...shift, is_reason: 1, reason_code };
  const tap = await openHome({ clock_type: 'clock_out', current_employee_shift });
  void tap();
  await opened('PROMPT_MODAL');
  expect(openedScreen().props).toMatchObject({ title: 'Notice', content });
  confirm('');
  await clocked({ clock_type: 'clock_out', employee_shift_id: '7' });
});

test.each<[string, object, string | undefined, object]>([
  ['of one’s own', { shift }, undefined, { employee_shift_id: '7' }],
  [
    'with a reason',
    { shift, is_reason: 1, reason_code: 'late_clockin' },
    'Kẹt xe',
    { employee_shift_id: '7', reason: 'Kẹt xe' },
  ],
  ['that is none', { shift: onCall, is_reason: 1 }, undefined, {}],
])('a clock-in goes to the chosen shift: one %s', async (_, choice, reason, expected) => {
  const employee_shifts = [{ shift }];
  const tap = await openHome({ clock_type: 'clock_in', employee_shifts });
  void tap();
  await opened('SHIFT_SELECT_MODAL');
  expect(openedScreen().props).toMatchObject({ shifts: employee_shifts });
  confirm(choice);
  expect(shownScreens()).toEqual(['INTRO']);
  if (reason) {
    await opened('PROMPT_MODAL');
    confirm(reason);
  }
  await clocked({ clock_type: 'clock_in', ...expected });
  expect(home.getDataWhoisWorking).toHaveBeenCalledTimes(1);
});

test('without a shift a personal one is offered', async () => {
  const tap = await openHome({ clock_type: 'clock_in', employee_shifts: [] });
  void tap();
  await waitFor(() => expect(getShown().overlays).toMatchObject([{ name: 'CUSTOM_CONFIRM_MODAL' }]));
  const question = getShown().overlays[0]?.props as SystemConfirm | undefined;
  question?.onPressLeftButton?.();
  await opened('SHIFT_SELECT_MODAL');
  confirm();
  await clocked({ clock_type: 'clock_in' });
});

test('who leaves the chooser has not clocked, and can begin again, also if it goes with all screens', async () => {
  const tap = await openHome({ clock_type: 'clock_in', employee_shifts: [{ shift }] });
  for (const leave of [
    navigation.back,
    () => navigation.setRoot({ stack: [{ id: 'new', name: 'INTRO' }] }),
    navigation.back,
  ]) {
    const clocking = tap();
    await opened('SHIFT_SELECT_MODAL');
    leave();
    await clocking;
  }
  expect(await findClock()).toBeUndefined();
});

test.each(['SHIFT_SELECT_MODAL', 'PROMPT_MODAL'])(
  'who finds the %s open hours later is told that the clock has failed',
  async left => {
    const choice = { shift, is_reason: 1 };
    const tap = await openHome({ clock_type: 'clock_in', employee_shifts: [choice] });
    const clocking = tap();
    await opened('SHIFT_SELECT_MODAL');
    if (left === 'PROMPT_MODAL') confirm(choice);
    await opened(left);
    const written = dayjs().format('HH:mm DD/MM/YYYY');
    setWallClock(Date.now() + 9 * 3_600_000);
    returnToApp();
    await clocking;
    expect(shownScreens()).toEqual(['INTRO']);
    const props = { title: 'Clock in/out failed', content: `Clock in: ${written}` };
    await waitFor(() => expect(getShown().overlays).toMatchObject([{ name: 'CUSTOM_ALERT_MODAL', props }]));
    expect(await findClock()).toBeUndefined();
  },
);

test.each([
  ['clock_in', 'clock_out', 'You were clocked in already.'],
  ['clock_out', 'clock_in', 'You were clocked out already.'],
] as const)('a %s that was made elsewhere is not made again', async (tapped, clock_type, content) => {
  const timekeeper_log = { id: 5, clock_type: tapped, time: '2027-03-01 17:00:00' };
  const tap = await openHome({ clock_type, timekeeper_log });
  store.dispatch(actions.fetchClockedShiftStatusSuccess({ data: { clock_type: tapped } }));
  await tap();
  expect(await findClock()).toBeUndefined();
  expect(shownScreens()).toEqual(['INTRO']);
  expect(getShown().overlays).toMatchObject([{ props: { content, note: '17:00 01/03/2027' } }]);
});

test('who was clocked in by a manager reads the time of today, not that of their own last clock', async () => {
  const [checkin_time, checkout_time] = ['2027-02-28 08:00:00', '2027-02-28 17:00:00'];
  const employee_shift = { checkin_time, checkout_time };
  const timekeeper_log = { id: 5, clock_type: 'clock_out', time: checkout_time, employee_shift };
  const current_employee_shift = { ...shift, checkin_time: '2027-03-01 07:00:00' };
  const tap = await openHome({ clock_type: 'clock_out', current_employee_shift, timekeeper_log });
  store.dispatch(actions.fetchClockedShiftStatusSuccess({ data: { clock_type: 'clock_in' } }));
  await tap();
  expect(getShown().overlays).toMatchObject([{ props: { note: '07:00 01/03/2027' } }]);
});

test.each([
  ['their clock-in', undefined],
  ['the same, after an earlier day', { id: 5, clock_type: 'clock_out', time: '2027-02-28 17:00:00' }],
  ['the shift around it', { id: 6, clock_type: 'clock_in', time: '2027-03-01 08:00:00' }],
])('who leaves after a manager has removed %s is told that nothing is recorded', async (_, last) => {
  const tap = await openHome({ clock_type: 'clock_in', timekeeper_log: last });
  const timekeeper_log = { id: 6, clock_type: 'clock_in', time: '2027-03-01 08:00:00' };
  const data = { clock_type: 'clock_out', timekeeper_log } as const;
  store.dispatch(actions.fetchClockedShiftStatusSuccess({ data }));
  await tap();
  const content = expect.stringContaining('Your clock-in is no longer recorded.');
  expect(getShown().overlays).toMatchObject([{ props: { content } }]);
});

test.each([
  ['leave only now', 'onPressLeftButton', CLOCK],
  ['had forgotten to leave', 'onPressRightButton', CLOSE],
] as const)('who taps long after the end of their shift says whether they %s', async (_, press, expected) => {
  const timekeeper_log = { id: 5, clock_type: 'clock_in', time: '2027-03-01 19:40:00' } as const;
  const open = { clock_type: 'clock_out', current_employee_shift: shift, timekeeper_log } as const;
  const tap = await openHome({ ...open, need_system_auto_clockout: 1 });
  const findEnd = async () =>
    (await service.calls()).find(({ call }) => call === CLOCK || call === CLOSE)?.call;
  void tap();
  await waitFor(() => expect(getShown().overlays).toMatchObject([{ name: 'CUSTOM_CONFIRM_MODAL' }]));
  const question = getShown().overlays[0]?.props as SystemConfirm | undefined;
  expect(question?.note).toBe('Clocked in at 19:40 01/03/2027');
  expect(await findEnd()).toBeUndefined();
  question?.[press]?.();
  await waitFor(async () => expect(await findEnd()).toBe(expected));
});

test.each([
  ['that question', () => {}],
  [
    'the reason that comes after it',
    async () => {
      (getShown().overlays[0]?.props as SystemConfirm | undefined)?.onPressLeftButton?.();
      await opened('PROMPT_MODAL');
    },
  ],
])('who goes back from %s stays in the shift', async (_, goOn) => {
  const timekeeper_log = { id: 5, clock_type: 'clock_in', time: '2027-03-01 19:40:00' } as const;
  const current_employee_shift = { ...shift, is_reason: 1 };
  const open = { clock_type: 'clock_out', current_employee_shift, timekeeper_log } as const;
  const tap = await openHome({ ...open, need_system_auto_clockout: 1 });
  const end = tap();
  await waitFor(() => expect(getShown().overlays).toMatchObject([{ name: 'CUSTOM_CONFIRM_MODAL' }]));
  await goOn();
  navigation.back();
  await end;
  const closing = waitFor(async () => expect(await service.calls(CLOSE)).not.toEqual([]), { timeout: 500 });
  await expect(closing).rejects.toThrow();
});

test('who tries again after a refusal is not clocked out if they were clocked in meanwhile', async () => {
  const tap = await openHome({ clock_type: 'clock_in', employee_shifts: [{ shift }] });
  registerBlank('GPS_FAILURE');
  await service.reset();
  const refusal = { error_code: 1, message: 'Move closer', list_type: ['error_gps'] };
  await service.next(CLOCK, { body: { data: refusal } });
  void tap();
  await opened('SHIFT_SELECT_MODAL');
  confirm({ shift });
  await waitFor(() => expect(getShown().overlays).toMatchObject([{ name: 'GPS_FAILURE' }]));
  const timekeeper_log = { id: 5, clock_type: 'clock_in', time: '2027-03-01 17:00:00' } as const;
  const status: ClockStatus = { clock_type: 'clock_out', current_employee_shift: shift, timekeeper_log };
  await service.next(STATUS, { body: { data: status }, times: 9 });
  store.dispatch(actions.fetchClockedShiftStatusSuccess({ data: status }));
  const map = getShown().overlays[0]?.props as { onAnswer(wantsHelp: boolean): void } | undefined;
  map?.onAnswer(true);
  await waitFor(() =>
    expect(getShown().overlays).toMatchObject([{ props: { content: 'You were clocked in already.' } }]),
  );
  expect(await findClock()).toMatchObject({ clock_type: 'clock_in' });
});

test.each([
  ['the status is', () => service.next(STATUS, { lose: 'request' })],
  ['the clock is', () => service.next(CLOCK, { lose: 'request' })],
])('who puts the phone away while %s lost is told later, also after a new start', async (_, lose) => {
  const tap = await openHome({ clock_type: 'clock_out' });
  for (const entry of await listEntries()) await forget(entry);
  await service.reset();
  await lose();
  await service.next(STATUS, { body: { data: { clock_type: 'clock_out' } }, times: 9 });
  const written = dayjs().format('HH:mm DD/MM/YYYY');
  await tap();
  await waitFor(async () => expect((await service.calls()).length).toBeGreaterThan(0));
  await new Promise(resolve => setTimeout(resolve, 500));
  setWallClock(Date.now() + 9 * 3_600_000);
  store = await startSignedIn('employee');
  store.dispatch(actions.fetchClockedShiftStatusRequest({ isInitial: true }));
  await waitFor(() =>
    expect(getShown().overlays).toMatchObject([
      { props: { title: 'Clock in/out failed', content: `Clock out: ${written}` } },
    ]),
  );
});

test('without an answer the home tab is told, and nothing is sent', async () => {
  const tap = await openHome({ clock_type: 'clock_in' });
  await service.reset();
  await service.next(STATUS, { status: 500 });
  await tap();
  expect(home.onLoadClockStatusFailed).toHaveBeenCalledTimes(1);
  expect(selectors.getClockInOutStatus(store.getState())).toBeUndefined();
});

test('in offline mode the clock is kept on the device', async () => {
  const tap = await openHome({ clock_type: 'clock_in', employee_shifts: [{ shift }] });
  store.dispatch(actions.changeOfflineModeReducer(true));
  void tap();
  await opened('SHIFT_SELECT_MODAL');
  confirm({ shift });
  await waitFor(() => expect(getShown().overlays).toMatchObject([{ name: 'OFFLINE_CLOCK' }]));
  expect(await findClock()).toBeUndefined();
});
