/*
 * Drives the real screens against a development service: setting a first password, logging out a
 * device, switching the lock on and off, and recovering a forgotten password. Most tests sign in
 * through openAs and then navigate by route, while the last starts the app on its own. Failures
 * are injected on the way, as lost requests, lost replies or a rejected write, to show that the
 * flows recover.
 */
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { App } from '@/app/App';
import { links } from '@/platform/links';
import { storage } from '@/platform/storage';
import { secureStorage } from '@/platform/storage/secureStorage';
import { gotoRoute, type ScreenProps } from '@/services/navigation';
import type { SignIn } from '../../../../dev/service/signIns';
import { prepareApp } from '../../../../tests/prepareApp';
import { press } from '../../../../tests/press';
import { openedScreen, startApp } from '../../../../tests/startApp';
import { isPin } from '../pin';

jest.mock('@/platform/storage/digest', () => jest.requireActual('../../../../tests/digest'));

const { service, openAs } = prepareApp(
  'ACCOUNT_SECURITY_CENTER',
  'DEVICE_BONUS',
  'LOCK_SCREEN',
  'LOCK_SCREEN_MODAL_PASSWORD',
  'NEW_FORGOT_PASSWORD',
  'MODAL_SET_PASSWORD',
);
const user = userEvent.setup();
/**
 * Typing adds to what the field already holds, which the tests rely on when they complete or clear
 * an earlier entry.
 */
const type = async (label: string, text: string) => user.type(await screen.findByLabelText(label), text);
/** All digits at once: the field may be gone after the last one. */
const fill = async (label: string, code: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), code);

// Takes back the spies on storage and links, so that a failure staged in one test cannot reach the
// next.
afterEach(() => void jest.restoreAllMocks());

const openCenter = (who: SignIn) => openAs(who, () => gotoRoute('ACCOUNT_SECURITY_CENTER'));

test('an account without a password gets one after a code, also if the answer is lost', async () => {
  // The request never arrives, so the page has no record. No row may then claim "Not set", since
  // nothing is known about the account.
  await service.next('GET auth/security-center', { lose: 'request' });
  await openCenter('noPassword');
  await screen.findByRole('button', { name: 'Retry' });
  expect(screen.queryByText('Not set')).toBeNull();
  await press('Retry');
  await screen.findByText('70');

  await press(/^Login password/);
  await press('Set now');
  await press(/^Verify your email/);
  await type('Enter the verification code', '12345');
  await type('New password', 'Mưa rào 12');
  await type('Confirm password', 'Mưa rào 1');
  await press('Save');
  await screen.findByText('The confirmed password is not the same.');
  // Only the missing character is added: "Mưa rào 1" becomes "Mưa rào 12" and now equals the new
  // password.
  await type('Confirm password', '2');
  // This time the service does its work and only the answer gets lost, so the app has to find out
  // that the password exists.
  await service.next('POST auth/set-password', { lose: 'reply' });
  await press('Save');
  await screen.findByText('Everything is optimized');
  // The screens opened for the code and the password must be gone again.
  expect(openedScreen().name).toBe('ACCOUNT_SECURITY_CENTER');
});

test('another browser loses its access when it is logged out', async () => {
  // A second session of the same account, used directly through fetch. Its Device header carries
  // the name that the test later looks for in the list.
  const other = service.tokens('employee').api_token;
  const call = () =>
    fetch(`${service.url}/api/v4/auth/organization`, {
      headers: {
        Authorization: `Bearer ${other}`,
        Device: btoa('{"id":"web","name":"Firefox","os":"Linux"}'),
      },
    });
  // Shows that the token works beforehand; otherwise the 401 at the end would prove nothing.
  expect((await call()).status).toBe(200);
  await openCenter('employee');
  await press('Log out: Firefox');
  await screen.findByText('Do you want to log this device out?');
  await press('Agree');
  await waitFor(() => expect(screen.queryByText('Firefox')).not.toBeOnTheScreen());
  expect((await call()).status).toBe(401);
});

test('the lock is on only once its PIN has been stored, and off only with that PIN', async () => {
  await openAs('employee');
  act(() => gotoRoute('LOCK_SCREEN'));
  // Reads the stored flag itself: null before it was ever written, then "true" or "false" as text.
  const isOn = () => storage.getItem('IS_LOCK_SCREEN');
  // The switch is disabled until the settings have loaded, so the query waits for an enabled one.
  await user.press(await screen.findByRole('switch', { disabled: false }));
  await fill('Set a PIN', '2580');
  await fill('Repeat the PIN', '2581');
  await screen.findByText('This is not the PIN that you have just chosen.');

  // Only the next write fails; the one after it reaches the real storage again.
  jest.spyOn(secureStorage, 'setItem').mockRejectedValueOnce(new Error('No room'));
  await fill('Repeat the PIN', '2580');
  await screen.findByText(/^The PIN could not be stored/);
  expect(await isOn()).toBeNull();

  // The failure leaves the repeat step open, so the same PIN can be entered again without choosing
  // a new one.
  await fill('Repeat the PIN', '2580');
  await screen.findByRole('switch', { checked: true });
  // Turning the lock on also stores the waiting time, one minute unless another was chosen.
  expect([await isOn(), await storage.getItem('LOCKSCREEN_MINUTES'), await isPin('2580')]).toEqual([
    'true',
    '1',
    true,
  ]);

  await user.press(screen.getByRole('switch'));
  await fill('Enter your current PIN', '2581');
  await screen.findByText('This is not your current PIN.');
  // A wrong PIN must leave the lock on, not merely show the message.
  expect(await isOn()).toBe('true');
  await fill('Enter your current PIN', '2580');
  await screen.findByRole('switch', { checked: false });
  expect(await isOn()).toBe('false');
});

test('whoever forgot the password gets the page for a new one, with a code only', async () => {
  // Keeps the test from opening a real browser and records the address it would have been given.
  const open = jest.spyOn(links, 'open').mockResolvedValue(true);
  const store = await startApp();
  render(<App store={store} />);
  const props: ScreenProps['NEW_FORGOT_PASSWORD'] = {
    provider: 'email',
    otp_type: 'hoxly_otp',
    contact: 'user1@example.com',
    user: { id: 5001, email: 'user1@example.com' },
    shop: { id: 1 },
  };
  // Waits for the first screen before navigating, because the flow is expected to end there again.
  await waitFor(() => expect(openedScreen().name).toBe('INTRO'));
  act(() => gotoRoute('NEW_FORGOT_PASSWORD', props));
  await type('Enter the verification code', '99999');
  await press('Close');
  // After the wrong code 99999 no page may have been opened.
  expect(open).not.toHaveBeenCalled();
  // The rejected digits are still in the field, and typing would only add to them.
  await user.clear(screen.getByLabelText('Enter the verification code'));
  await type('Enter the verification code', '12345');
  await waitFor(() => expect(open).toHaveBeenCalledWith(expect.stringContaining('/api/new-password?code=')));
  expect(openedScreen().name).toBe('INTRO');
});
