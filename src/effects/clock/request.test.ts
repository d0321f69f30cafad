import { waitFor } from '@testing-library/react-native';
import { play } from '@/platform/device/sound';
import { getShown, navigation } from '@/platform/navigation';
import { records } from '@/platform/storage/records';
import { announce } from '@/services/notices/announce';
import type { SystemConfirm } from '@/services/notices/overlays';
import type { AppStore } from '@/services/store';
import { actions, selectors } from '@/state';
import type { ClockRequest } from '@/state/clocking';
import type { Plan } from '../../../dev/service/controls';
import type { SignIn } from '../../../dev/service/signIns';
import { useStandIn } from '../../../tests/standIn';
import { openedScreen, registerBlank } from '../../../tests/startApp';
import { startSignedIn } from '../../../tests/startSignedIn';
import { listEntries } from './journal';
import { requestStoreReview } from './storeReview';
import { partsOf } from './trace';

jest.mock('@/platform/device/sound', () => ({ play: jest.fn() }));
jest.mock('./storeReview', () => ({ requestStoreReview: jest.fn() }));
// Node's forms take files as browsers do.
jest.mock('@/platform/files/fileSize', () => jest.requireActual('@/platform/files/fileSize.web'));
jest.mock('@/platform/files/formData', () => jest.requireActual('@/platform/files/formData.web'));
jest.mock('@/platform/position', () => require('../../../tests/position'));

const service = useStandIn();
const CLOCK = 'POST shift/clock-in-out-shift';
const STATUS = 'GET shift/status-clock-in-out-shift';
const photo = `data:image/jpeg;base64,${btoa('photo')}`;
let store: AppStore;

const getStatus = () => selectors.getClockInOutStatus(store.getState());
const sent = async (call: string) => (await service.calls()).filter(one => one.call === call);

async function signIn(who: SignIn) {
  jest.clearAllMocks();
  for (const { id } of await records.listByUser('5001')) await records.deleteForever(id);
  store = await startSignedIn(who);
  registerBlank('GPS_FAILURE', 'PHOTO_OR_CODE', 'OFFLINE_CLOCK', 'CAMERA', 'SCAN_QRCODE');
  store.dispatch(actions.fetchClockedShiftStatusRequest());
  await waitFor(() => expect(getStatus()?.clock_type).toBeTruthy());
}

function clockIn(request: ClockRequest = {}) {
  const [shift] = getStatus()?.employee_shifts ?? [];
  store.dispatch(actions.clockShiftRequest({ shift, clock_type: 'clock_in', ...request }));
}

/** The dialog that is open after the spinner is gone. */
async function findDialog() {
  await waitFor(() => expect(getShown().overlays.at(-1)?.name).toMatch(/^(?!SPINNER)/));
  const { name, props } = getShown().overlays.at(-1) ?? {};
  return { name, ...(props as SystemConfirm | undefined) };
}

function answer(given: unknown) {
  const props = getShown().overlays.at(-1)?.props as { onAnswer(given: unknown): void } | undefined;
  props?.onAnswer(given);
}

const failed = { title: 'Clock in/out failed', leftButtonText: 'Retry' };
const unknown = {
  title: 'Notice',
  content: expect.stringContaining('not known'),
  leftButtonText: 'Retry',
};
const asking = (content: string) => ({ title: 'Notice', content, leftButtonText: 'Agree' });

describe('a clock-in', () => {
  test.each<[string, SignIn, Partial<Plan>]>([
    ['is accepted', 'employee', {}],
    ['is accepted late', 'employee', { delay: 1500 }],
    ['is accepted, but the reply lost', 'employee', { lose: 'reply' }],
  ])('that %s counts once, and nobody is told otherwise', async (_, who, plan) => {
    await signIn(who);
    await service.next(CLOCK, plan);
    const successCallback = jest.fn(() => {
      throw new Error('What comes later is nobody’s clock');
    });
    clockIn({ successCallback });
    await waitFor(() => expect(getStatus()?.clock_type).toBe('clock_out'));
    await waitFor(() => expect(requestStoreReview).toHaveBeenCalledTimes(1));
    expect(successCallback).toHaveBeenCalledTimes(1);
    expect(getShown().overlays).toEqual([]);
    expect(play).toHaveBeenCalledWith('success');
    expect(await service.clocks()).toMatchObject([{ clock_type: 'clock_in', user_id: 5001 }]);
    expect(await sent(CLOCK)).toHaveLength(1);
  });

  test.each<[string, SignIn, Partial<Plan>, object]>([
    ['is lost', 'employee', { lose: 'request' }, unknown],
    ['is given up by a gateway', 'employee', { status: 504 }, unknown],
    ['meets an error', 'employee', { status: 500 }, failed],
    ['meets an error code', 'employee', { body: { error_code: 7, message: 'Đang bảo trì' } }, failed],
    ['is answered without data', 'employee', { body: {} }, failed],
    ['is answered with empty data', 'employee', { body: { data: [] } }, failed],
    [
      'is refused without a word',
      'employee',
      { body: { data: { error_code: 1 } } },
      { content: 'Your clock in/out was not accepted.' },
    ],
    [
      'is refused',
      'employee',
      { body: { data: { error_code: '1', message: 'Too early.\\nWait.' } } },
      { content: 'Too early.\nWait.', okButtonText: 'Close' },
    ],
    ['lacks a photo', 'photo', {}, asking('Please add a photo of yourself.')],
    ['lacks a code', 'code', {}, asking('Please scan the code at the entrance.')],
    ['lacks one of both', 'photoOrCode', {}, { name: 'PHOTO_OR_CODE' }],
    [
      'is made elsewhere',
      'farFromWork',
      {},
      {
        name: 'GPS_FAILURE',
        message: 'You are not at your workplace.\nMove closer and try again.',
        isRepairable: false,
        gpsData: { target_location: { radius: 200 }, user_location: { latitude: '10.8' } },
      },
    ],
  ])('that %s is told so, and does not count', async (_, who, plan, dialog) => {
    await signIn(who);
    await service.next(CLOCK, plan);
    clockIn();
    expect(await findDialog()).toMatchObject(dialog);
    expect(jest.mocked(play).mock.calls).toEqual(dialog === unknown ? [] : [['failure']]);
    expect(getStatus()?.clock_type).toBe('clock_in');
    expect(await service.clocks()).toEqual([]);
  });
});

test('a refusal is told even while another alert is open', async () => {
  await signIn('employee');
  announce('Something else');
  await service.next(CLOCK, { body: { data: { error_code: 1, message: 'Too early.' } } });
  clockIn();
  await waitFor(() =>
    expect(getShown().overlays).toMatchObject([
      { props: { content: 'Something else' } },
      { props: { content: 'Too early.' } },
    ]),
  );
});

test.each<[string, SignIn, () => void, number]>([
  ['the back key', 'photo', () => navigation.back(), 0],
  ['the back key of the map', 'farFromWork', () => navigation.back(), 0],
  ['another try from the map', 'farFromWork', () => answer(true), 1],
  ['the back key of the choice', 'photoOrCode', () => navigation.back(), 0],
])('a refusal can be left with %s', async (_, who, leave, retries) => {
  await signIn(who);
  const onRetry = jest.fn();
  clockIn({ onRetry });
  await findDialog();
  leave();
  await waitFor(() => expect(requestStoreReview).toHaveBeenCalledTimes(1));
  expect(onRetry).toHaveBeenCalledTimes(retries);
  expect(getShown().overlays).toEqual([]);
});

describe('a clock event with an unknown outcome', () => {
  async function loseEverything(lose: 'request' | 'reply') {
    await signIn('employee');
    await service.next(CLOCK, { lose });
    await service.next(STATUS, { lose });
    clockIn();
    const dialog = await findDialog();
    expect(dialog).toMatchObject(unknown);
    expect(play).not.toHaveBeenCalled();
    return dialog;
  }

  test.each([
    ['reply', 1],
    ['request', 2],
  ] as const)('because the %s was lost is sent %d time(s) in all', async (lose, times) => {
    const { onPressLeftButton } = await loseEverything(lose);
    onPressLeftButton?.();
    await waitFor(() => expect(getStatus()?.clock_type).toBe('clock_out'));
    expect(await service.clocks()).toHaveLength(1);
    expect(await sent(CLOCK)).toHaveLength(times);
  });

  test('counts if the service has it last, even if nothing comes next', async () => {
    await signIn('employee');
    await service.next(CLOCK, { lose: 'reply' });
    const timekeeper_log = { id: 9001, clock_type: 'clock_in' };
    await service.next(STATUS, { body: { data: { clock_type: '', timekeeper_log } }, times: 9 });
    clockIn();
    await waitFor(() => expect(play).toHaveBeenCalledWith('success'));
  });

  test('can be kept on the device once offline mode is on', async () => {
    const { onPressLeftButton } = await loseEverything('request');
    store.dispatch(actions.changeOfflineModeReducer(true));
    await service.next(STATUS, { lose: 'request' });
    onPressLeftButton?.();
    expect(await findDialog()).toMatchObject({ name: 'OFFLINE_CLOCK' });
    expect(await sent(CLOCK)).toHaveLength(1);
  });
});

test.each<[string, Partial<Plan>]>([
  ['was lost', { lose: 'request' }],
  ['met a gateway', { status: 502 }],
])('who tries a clock-out again that %s stays in the shift begun elsewhere since', async (_, plan) => {
  await signIn('openShift');
  await service.next(CLOCK, plan);
  store.dispatch(actions.clockShiftRequest({ clock_type: 'clock_out' }));
  const { onPressLeftButton } = await findDialog();
  for (const clock_type of ['clock_out', 'clock_in'])
    await service.postAs('openShift', 'shift/clock-in-out-shift', { clock_type });
  onPressLeftButton?.();
  await waitFor(async () =>
    expect(await findDialog()).toMatchObject({ content: 'You were clocked out already.' }),
  );
  expect(await service.clocks()).toMatchObject([{ clock_type: 'clock_out' }, { clock_type: 'clock_in' }]);
  expect(getStatus()?.clock_type).toBe('clock_out');
});

test('who tries a clock-out again whose clock-in a manager has removed does not take the last shift’s end for it', async () => {
  await signIn('openShift');
  await service.next(CLOCK, { lose: 'request' });
  const timekeeper_log = { id: 1, clock_type: 'clock_out', time: '2021-03-01 17:00:00', device: 'mobile' };
  store.dispatch(actions.clockShiftRequest({ clock_type: 'clock_out' }));
  const { onPressLeftButton } = await findDialog();
  await service.next(STATUS, { body: { data: { clock_type: 'clock_in', timekeeper_log } }, times: 9 });
  onPressLeftButton?.();
  await waitFor(async () =>
    expect(await findDialog()).toMatchObject({
      content: expect.stringContaining('Your clock-in is no longer recorded'),
    }),
  );
});

test('once people see that their clock was recorded, no earlier try of it has failed, whatever time the phone shows', async () => {
  await signIn('employee');
  await service.next(CLOCK, { lose: 'request' });
  clockIn();
  (await findDialog()).onPressRightButton?.();
  store.dispatch(actions.fetchClockedShiftStatusRequest());
  await waitFor(async () => expect(await listEntries()).toMatchObject([{ state: 'failed' }]));
  const timekeeper_log = { id: 9001, clock_type: 'clock_in', time: '2027-01-05 08:00:00', device: 'mobile' };
  await service.next(STATUS, { status: 500 });
  await service.next(STATUS, { body: { data: { clock_type: 'clock_out', timekeeper_log } }, times: 9 });
  store.dispatch(actions.outdateClockStatus());
  clockIn();
  (await findDialog()).onPressLeftButton?.();
  await waitFor(() => expect(getStatus()?.clock_type).toBe('clock_out'));
  await waitFor(async () => expect(await listEntries()).toEqual([]));
});

test.each(['removed', 'ended'])(
  'a clock-in to a shift that was %s meanwhile is refused aloud',
  async what => {
    await signIn('employee');
    const [choice] = getStatus()?.employee_shifts ?? [];
    const employee_shift_id = choice?.shift.id;
    if (what === 'ended')
      for (const clock_type of ['clock_in', 'clock_out'])
        await service.postAs('employee', 'shift/clock-in-out-shift', { clock_type, employee_shift_id });
    clockIn(what === 'removed' ? { shift: { shift: { id: 77 } } } : { shift: choice });
    const content = what === 'ended' ? 'You have clocked out already.' : 'This shift no longer exists.';
    expect(await findDialog()).toMatchObject({ content });
  },
);

describe('after a refusal', () => {
  const give = {
    photo: () => {
      expect(openedScreen()).toMatchObject({ name: 'CAMERA', props: { useFrontCamera: true } });
      return (openedScreen().props as { onCompleted(photo: object): void }).onCompleted({
        path: photo,
        mime: 'image/jpeg',
      });
    },
    code: () => {
      expect(openedScreen().name).toBe('SCAN_QRCODE');
      (openedScreen().props as { onSuccess(code: string): void }).onSuccess('GATE-1');
    },
  };

  test.each([
    ['photo', 'image', { type: 'image/jpeg', size: 5 }],
    ['code', 'qrcode', 'GATE-1'],
  ] as const)('the missing %s is sent with the event', async (what, part, value) => {
    await signIn(what);
    clockIn();
    const { onPressLeftButton } = await findDialog();
    await waitFor(() => expect(selectors.isClockStatusOutdated(store.getState())).toBe(false));
    const { length } = await sent(STATUS);
    onPressLeftButton?.();
    await waitFor(give[what]);
    await waitFor(() => expect(getStatus()?.clock_type).toBe('clock_out'));
    // Where each clock needs a photo, everybody would wait for another answer.
    expect(await sent(STATUS)).toHaveLength(length);
    const [, second] = await sent(CLOCK);
    expect(Object.fromEntries(second?.fields ?? [])).toMatchObject({ [part]: value, clock_type: 'clock_in' });
    expect(await service.clocks()).toHaveLength(1);
  });
});

test('analytics learn of a clock when it was made, but neither by whom nor where', () => {
  const clock = { id: 9001, clock_type: 'clock_in', time: '2027-01-05 08:00:00' };
  const timekeeper_log = {
    ...clock,
    name: 'Lan',
    location: { latitude: 10.7, longitude: 106.7 },
    connection_info: { ssid: 'Kho 2' },
    clock_image: 'lan.jpg',
    reason: 'Ill',
  };
  expect(partsOf({ timekeeper_log }, 'timekeeper_log')).toEqual({ timekeeper_log: JSON.stringify(clock) });
});
