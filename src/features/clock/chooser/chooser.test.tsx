import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import * as locale from '@/platform/device/locale';
import { getShown, navigation, registerLoaded } from '@/platform/navigation';
import { connectivity } from '@/platform/network/connectivity';
import { wifi } from '@/platform/network/wifi';
import { getComponentId, gotoRoute } from '@/services/navigation';
import type { ShiftChoice } from '@/state';
import { pressTwice, settle, useDialogHost } from '../../../../tests/dialogHost';
import ShiftChooser from './ShiftChooser';

jest.mock('../LocationMapCard', () => ({ LocationMapCard: () => null }));

useDialogHost();
registerLoaded('SHIFT_SELECT_MODAL', ShiftChooser);

let connect: (type: string) => void;
beforeEach(() => {
  jest.spyOn(locale, 'getDeviceTimezone').mockReturnValue('Asia/Ho_Chi_Minh');
  jest.spyOn(connectivity, 'current').mockResolvedValue('cellular');
  jest.spyOn(connectivity, 'onChange').mockImplementation(listener => {
    connect = listener;
    return () => {};
  });
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const choice = (id: string, more?: Partial<ShiftChoice>, timezone?: string): ShiftChoice => ({
  shift: {
    id,
    name: `Ca ${id}`,
    start_time: '2026-03-02 22:00:00',
    end_time: '2026-03-03 06:00:00',
    timezone,
  },
  ...more,
});
const [one, two, three] = [choice('1'), choice('2'), choice('3')];

async function open(props: Parameters<typeof gotoRoute<'SHIFT_SELECT_MODAL'>>[1]) {
  act(() => gotoRoute('SHIFT_SELECT_MODAL', props));
  await settle();
}
const isOpen = () => getShown().entries.some(({ kind }) => kind === 'modal');
const confirm = () => fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));

test.each([
  ['the first shift', { shifts: [one, two] }, one],
  ['the second suggestion', { shifts: [one, two, three], isRecommended: 1 }, two],
  ['a lone suggestion', { shifts: [one], isRecommended: 1 }, one],
  ['what the opener chose', { shifts: [one, two, three], selectedShift: three }, three],
  ['nothing without shifts', {}, undefined],
])('who only confirms takes %s', async (_, props, expected) => {
  const onPressLeftButton = jest.fn();
  await open({ ...props, onPressLeftButton });
  confirm();
  expect(onPressLeftButton.mock.calls).toEqual([[expected]]);
});

test('the shift that was pressed is handed over, and two presses on a button that closes are one', async () => {
  const onPressLeftButton = jest.fn();
  await open({ shifts: [one, two], onPressLeftButton });
  fireEvent.press(screen.getByRole('radio', { name: /^Ca 2/ }));
  expect(screen.getByRole('radio', { checked: true })).toHaveAccessibleName(/^Ca 2/);
  confirm();
  expect(onPressLeftButton.mock.calls).toEqual([[two]]);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(isOpen()).toBe(false);

  await open({ shifts: [one] });
  pressTwice('Confirm');
  expect(isOpen()).toBe(false);
  expect(getShown().entries).toHaveLength(2);
});

test('of the same shift on two days, only the chosen one is marked', async () => {
  const [yesterday, today] = [choice('1', { is_yesterday: 1 }), choice('1')];
  const onPressLeftButton = jest.fn();
  await open({ shifts: [yesterday, today], onPressLeftButton });
  fireEvent.press(screen.getByRole('radio', { name: /^Ca 1 \(22/ }));
  expect(screen.getByRole('radio', { checked: true })).toHaveAccessibleName(/^Ca 1 \(22/);
  confirm();
  expect(onPressLeftButton.mock.calls).toEqual([[today]]);
});

test('each shift tells its hours on the clock of its workplace, and the day that they belong to', async () => {
  await open({
    shifts: [
      choice('1', { is_yesterday: 1, is_end_next_day: 1 }),
      choice('2', { is_end_next_day: 1 }),
      // Its hours are on two days for the service, but not where it is.
      choice('3', { is_end_next_day: 1 }, 'Asia/Tokyo'),
    ],
  });
  const names = screen
    .getAllByRole('radio')
    .map(({ props }) => props.accessibilityLabel.replaceAll('\u00a0', ' '));
  expect(names).toEqual([
    'Ca 1 (yesterday’s shift) (22:00 yesterday - 06:00)',
    'Ca 2 (22:00 - 06:00 next day)',
    'Ca 3 (00:00 - 08:00)',
  ]);
  // One shift in another time zone is enough to show the current time on all cards.
  expect(screen.getAllByText(/^\(\d\d:\d\d GMT\+07:00\)$/)).toHaveLength(2);
  expect(screen.getByText(/GMT\+09:00/)).toBeTruthy();
});

test('another network takes the name of the last with it, however late that is read', async () => {
  const read = jest.spyOn(wifi, 'read').mockResolvedValue({ ssid: 'Kho 1', bssid: '00:1a:2b:03:4c:5d' });
  await open({ shifts: [one] });
  expect(screen.getByText('Connection: Mobile data')).toBeTruthy();
  await act(async () => connect('wifi'));
  expect(screen.getByText('Kho 1')).toBeTruthy();

  let answer = (_: { ssid: string | null; bssid: null }) => {};
  read.mockReturnValueOnce(
    new Promise(resolve => {
      answer = resolve;
    }),
  );
  await act(async () => connect('wifi'));
  expect(screen.queryByText('Kho 1')).toBeNull();
  await act(async () => connect('cellular'));
  await act(async () => answer({ ssid: 'Kho 2', bssid: null }));
  expect(screen.queryByText('Kho 2')).toBeNull();

  read.mockResolvedValue({ ssid: '<unknown ssid>', bssid: null });
  await act(async () => connect('wifi'));
  expect(screen.getByText('Please share your location')).toBeTruthy();
});

describe('after half an hour', () => {
  const HALF_HOUR = 1_800_000;
  const state = (next: AppStateStatus) => {
    for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener(next);
  };

  test('the chooser closes itself, counted anew each time that it is shown', async () => {
    jest.useFakeTimers();
    const onLayout = jest.fn();
    await open({ shifts: [one], onLayout });
    act(() => jest.advanceTimersByTime(HALF_HOUR - 1));
    act(() => navigation.push(getComponentId(), { id: 'over', name: 'BELOW' }));
    act(() => jest.advanceTimersByTime(HALF_HOUR));
    act(() => navigation.pop('over'));
    expect(onLayout).toHaveBeenCalledTimes(2);
    act(() => jest.advanceTimersByTime(HALF_HOUR - 1));
    expect(isOpen()).toBe(true);
    act(() => jest.advanceTimersByTime(1));
    expect(isOpen()).toBe(false);
  });

  test('it closes on the return to the app, whose timers stood still', async () => {
    await open({ shifts: [one] });
    act(() => state('active'));
    expect(isOpen()).toBe(true);
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + HALF_HOUR);
    act(() => state('active'));
    expect(isOpen()).toBe(false);
  });
});
