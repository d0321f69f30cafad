/*
 * Tests the app lock from its countdown to the logout. The first tests drive fake timers and the
 * system clock and read the navigation's overlays, without rendering anything. Those of the locked
 * app render it whole and press its buttons as a user would. PIN, settings and session are put in
 * place before each start, because the app reads them from storage.
 */
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { App } from '@/app/App';
import { registerScreens } from '@/app/screens';
import { enterNew } from '@/effects/session/enterSession';
import { getShown, loadScreen, navigation } from '@/platform/navigation';
import { storage } from '@/platform/storage';
import { secureStorage } from '@/platform/storage/secureStorage';
import { noteUse } from '@/services/device/use';
import { showSystemConfirm } from '@/services/notices/overlays';
import { isSignedIn } from '@/services/session';
import { actions, selectors } from '@/state';
import { useStandIn } from '../../../../tests/standIn';
import { startApp } from '../../../../tests/startApp';
import { getPinPause, isPin, keepPin } from '../pin';

jest.mock('@/platform/storage/digest', () => jest.requireActual('../../../../tests/digest'));

const service = useStandIn();
const user = userEvent.setup();
const MINUTE = 60_000;
/**
 * Asks the navigation rather than the rendered tree, so it also works in tests that render
 * nothing.
 */
const isLocked = () => getShown().overlays.some(({ name }) => name === 'MODAL_LOCKSCREEN_CONFIRM');

beforeAll(async () => {
  registerScreens();
  await loadScreen('MODAL_LOCKSCREEN_CONFIRM');
});
// Left in place, fake timers and the spies on `Date.now` and `performance.now` would distort the
// next test.
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

describe('without a touch', () => {
  // Timers are faked before the app starts, so that its countdown runs on them. PIN and settings
  // are stored before the action that makes the app look at them. `nextTick`, `queueMicrotask` and
  // `setImmediate` stay real, so asynchronous work can still finish while the clock stands.
  // Advancing by 0 lets that work run without using up any of the countdown.
  async function startCounting(minutes?: string) {
    jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
    const store = await startApp();
    await jest.advanceTimersByTimeAsync(0);
    await keepPin('2580');
    await storage.setItem('IS_LOCK_SCREEN', 'true');
    if (minutes) await storage.setItem('LOCKSCREEN_MINUTES', minutes);
    store.dispatch(actions.checkShowLockScreeen());
    await jest.advanceTimersByTimeAsync(0);
    return store;
  }

  // Without a stored value, or with one that is no number, the lock falls back to one minute.
  test.each([
    ['5', 5],
    [undefined, 1],
    ['soon', 1],
  ])('the app locks when "%s" has passed since the last', async (chosen, minutes) => {
    await startCounting(chosen);
    // With "5", 299 seconds pass, a touch follows, and another 299 seconds pass: 598 in all, but
    // the app stays open since the touch started the count anew. One more second makes 300 since
    // the touch, and it locks.
    await jest.advanceTimersByTimeAsync(minutes * MINUTE - 1000);
    noteUse();
    await jest.advanceTimersByTimeAsync(minutes * MINUTE - 1000);
    expect(isLocked()).toBe(false);
    await jest.advanceTimersByTimeAsync(1000);
    expect(isLocked()).toBe(true);
  });

  test.each([
    ['immediately', 0, true],
    ['5', 4, false],
    ['5', 5, true],
    // Somebody has put the clock back.
    ['5', -60, true],
  ])(
    'with "%s", a return after %d minutes, in which timers stood still, locks: %s',
    async (chosen, away, locks) => {
      const store = await startCounting(chosen);
      // With "immediately", half an hour in the open app doesn't lock it; only the return does.
      await jest.advanceTimersByTimeAsync(chosen === 'immediately' ? 30 * MINUTE : 0);
      expect(isLocked()).toBe(false);
      noteUse();
      // Moves the clock without firing any timer, as when the system has suspended the app. The
      // lock thus has to compare times on return: 4 minutes of 5 leave it open, 5 close it. With
      // -60 the last touch lies in the future, which counts as too long.
      jest.setSystemTime(Date.now() + away * MINUTE);
      store.dispatch(actions.checkImmediatelyClockScreen());
      await jest.advanceTimersByTimeAsync(0);
      expect(isLocked()).toBe(locks);
    },
  );
});

// The countdown has to survive the change of session: after the switch to the other token, the app
// still locks a full minute after it was unlocked.
test('a switch of the workplace leaves the lock on', async () => {
  const { api_token } = service.tokens('employee');
  await keepPin('2580');
  const store = await startApp({ kept: { IS_LOCK_SCREEN: 'true' }, api_token });
  await waitFor(() => expect(selectors.getUserOrganization(store.getState())).toBeDefined());
  // Faked only once the organisation has loaded, but before the lock is hidden, because that is
  // when the countdown under test begins.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  store.dispatch(actions.hideModalLockScreen());
  enterNew(service.tokens('manager').api_token);
  await jest.advanceTimersByTimeAsync(MINUTE - 1000);
  expect(isLocked()).toBe(false);
  await jest.advanceTimersByTimeAsync(1000);
  expect(isLocked()).toBe(true);
  store.dispatch(actions.logoutSuccess());
});

describe('a locked app', () => {
  // With a PIN and the setting already stored, the app comes up locked. The wait for the prompt
  // makes sure that the keys are there before a test presses them.
  async function startLocked() {
    const { api_token } = service.tokens('employee');
    await keepPin('2580');
    const store = await startApp({ kept: { IS_LOCK_SCREEN: 'true' }, api_token });
    render(<App store={store} />);
    await screen.findByText('Please enter your PIN to unlock');
    return store;
  }
  const type = async (keys: string) => {
    for (const name of keys) await user.press(screen.getByRole('button', { name }));
  };
  // Reads how many digits count as entered from the value that the dots report to screen readers.
  const entered = () => screen.getByRole('progressbar').props['aria-valuenow'];

  test('opens for its PIN only, which is kept nowhere', async () => {
    const store = await startLocked();
    const kept = await secureStorage.getItem('LOCKSCREEN_PASS');
    // The stored text consists of parts separated by spaces, and none of them may be the PIN
    // itself.
    expect(kept?.split(' ')).not.toContain('2580');
    // The last key comes too late for this try, and doesn't turn it into the right one.
    await type('25890');
    await screen.findByText('The PIN is not correct');
    await waitFor(() => expect(entered()).toBe(0));
    expect(isLocked()).toBe(true);

    // Deleting turns 259 into 25, and the next two keys complete 2580.
    await type('259');
    await user.press(screen.getByRole('button', { name: 'Delete' }));
    await type('80');
    await waitFor(() => expect(isLocked()).toBe(false));
    // Stops the countdown to the next lock, which would outlive the test.
    act(() => void store.dispatch(actions.logoutSuccess()));
  });

  test('lets nobody try all PINs, also not with a restart or another clock', async () => {
    await startLocked();
    // Waiting for the dots to empty after each try matters: keys pressed before that wouldn't
    // count towards the next one.
    for (let wrong = 1; wrong <= 5; wrong++) {
      await type('1111');
      await waitFor(() => expect(entered()).toBe(0));
    }
    await screen.findByText('Too many wrong PINs. Next try in 0:30');
    // During the pause even the right PIN isn't taken: its digits leave the dots at 0.
    await type('2580');
    expect(entered()).toBe(0);

    // A clock put forward by an hour doesn't end the pause, as it is measured by
    // `performance.now`.
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60 * MINUTE);
    expect(await isPin('2580')).toBe(false);
    // After 30 seconds of uptime the pause is over, so this wrong PIN is a real sixth try and
    // starts a longer pause.
    const uptime = jest.spyOn(performance, 'now').mockReturnValue(performance.now() + 30_000);
    expect(await isPin('1111')).toBe(false);
    // `performance.now()` already returns the mocked value here, so the steps add up: 30 + 59 = 89
    // seconds, which is 59 after the sixth try and still too early. The next step reaches 60, and
    // the right PIN is accepted and clears the pause.
    uptime.mockReturnValue(performance.now() + 59_000);
    expect(await isPin('2580')).toBe(false);
    uptime.mockReturnValue(performance.now() + 1_000);
    expect([await isPin('2580'), await getPinPause()]).toEqual([true, 0]);
  });

  test('lies above every dialog, also one that opens later', async () => {
    await startLocked();
    act(() => showSystemConfirm({ title: 'Borrow 5,000,000 ₫?', leftButtonText: 'Agree' }));
    // The dialog is open but can't be reached under the lock. It isn't dropped either: it appears
    // once the PIN is entered.
    expect(screen.queryByRole('button', { name: 'Agree' })).toBeNull();
    await type('2580');
    await screen.findByRole('button', { name: 'Agree' });
    // Closes the dialog, which would otherwise stay among the overlays for the next test.
    act(() => navigation.dismissOverlay(getShown().overlays[0]?.id ?? ''));
  });

  test('lets go of a forgotten PIN with the session and what was open, also without a network', async () => {
    await startLocked();
    act(() => showSystemConfirm({ title: 'Borrow 5,000,000 ₫?', leftButtonText: 'Agree' }));
    // The logout request gets lost, yet the user still has to get out.
    await service.next('POST auth/logout', { lose: 'request' });
    await user.press(screen.getByRole('button', { name: 'Forgot your PIN? Log out' }));
    // The first button merely asks; the session ends with the second.
    expect(isSignedIn()).toBe(true);
    await user.press(screen.getByRole('button', { name: 'Log out' }));
    await waitFor(() => expect(isLocked()).toBe(false));
    expect(isSignedIn()).toBe(false);
    expect(screen.queryByText('Borrow 5,000,000 ₫?')).toBeNull();
    // The setting has to go as well, or the next user would face a lock whose PIN they don't know.
    expect(await storage.getItem('IS_LOCK_SCREEN')).toBeNull();
  });
});
