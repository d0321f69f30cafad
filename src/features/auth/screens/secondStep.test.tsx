/*
 * Runs the second sign-in step inside the whole app: each test starts the app, opens
 * SWITCH_VERIFICATION and works it as a user would. Results are read from two places, the
 * callbacks passed as props and the requests that the simulated service has recorded. A reply or a
 * lost request is queued with `service.next` before the action that triggers the request, because
 * it applies to the call that follows.
 */
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { App } from '@/app/App';
import { registerScreens } from '@/app/screens';
import { loadScreen } from '@/platform/navigation';
import { gotoRoute } from '@/services/navigation';
import { press } from '../../../../tests/press';
import { useStandIn } from '../../../../tests/standIn';
import { openedScreen, registerBlank, startApp } from '../../../../tests/startApp';
import type { SecondStep } from '../secondStep';

const service = useStandIn();
const user = userEvent.setup();
const ASK = 'POST auth/verification';

/**
 * The tests share both mocks. `onFirebaseVerify` is cleared before each test because its whole
 * call list is compared, while for `onFillVerify` only the last call counts.
 */
const onFillVerify = jest.fn();
const onFirebaseVerify = jest.fn();
const account = { id: 5002, phone: '0901000002', email: 'user2@example.com' };

beforeAll(async () => {
  registerScreens();
  await Promise.all(['INTRO', 'SWITCH_VERIFICATION'].map(loadScreen));
});
beforeEach(() => void onFirebaseVerify.mockClear());

/**
 * Waits for the tabs before navigating, so that the step opens on top of a started app. `more` is
 * spread last and can therefore replace `defaultParams` or add a `defaultResponse`.
 */
async function open(signin_methods: SecondStep['data']['signin_methods'], more: Partial<SecondStep> = {}) {
  render(<App store={await startApp()} />);
  await screen.findAllByRole('tab');
  const data = { shop: { id: 1 }, user: account, signin_methods };
  const step = { data, defaultParams: {}, phone_code: '84', onFillVerify, onFirebaseVerify, ...more };
  act(() => gotoRoute('SWITCH_VERIFICATION', step));
}

const typeCode = async (code: string) =>
  fireEvent.changeText(await screen.findByLabelText('Enter the verification code'), code);
/**
 * Turns the field pairs of each recorded call into a plain object, so that a test can name just
 * the fields it cares about.
 */
const asked = async () => (await service.calls(ASK)).map(({ fields }) => Object.fromEntries(fields));

test('a password, or a code for the number or the address', async () => {
  await open(['password', 'phone', 'email']);
  fireEvent.changeText(await screen.findByPlaceholderText('Password'), 'Password1');
  await press('Verify');
  expect(onFillVerify).toHaveBeenLastCalledWith('password', 'Password1', 'hoxly_otp', false);
  // With a password as the first method, neither opening the screen nor pressing Verify asks for a
  // code.
  expect(await asked()).toEqual([]);

  await press('Email');
  await screen.findByText(/A 5-digit code has been sent to use\*+om/);
  await typeCode('12345');
  expect(onFillVerify).toHaveBeenLastCalledWith('email', '12345', 'hoxly_otp', false);

  await press('Phone number');
  await screen.findByText(/sent to 090\*+02/);
  await typeCode('54321');
  expect(onFillVerify).toHaveBeenLastCalledWith('phone', '54321', 'hoxly_otp', false);
});

// Each row holds the allowed methods, what the user has entered and the channel expected. The
// entered one wins if it is allowed; in the second row 'phone' is not, so 'email' is used. With
// neither of the two allowed, as in the last row, the code goes by phone.
test.each([
  [['phone', 'email'], 'email', 'email'],
  [['email'], 'phone', 'email'],
  [['phone', 'email'], 'phone', 'phone'],
  [['google'], 'email', 'phone'],
] as const)('with %j, somebody who has entered their %s gets a code by %s', async (methods, provider, by) => {
  await open(methods, { defaultParams: { provider } });
  await screen.findByText(/has been sent/);
  // The one-element array also proves that exactly one code was requested.
  expect(await asked()).toMatchObject([{ provider: by }]);
});

test('a code that could not be sent can be asked for again at once', async () => {
  // Queued before `open`, because the screen asks for the first code by itself.
  await service.next(ASK, { lose: 'request' });
  await open(['email'], { defaultParams: { provider: 'email' } });
  await screen.findByText(/The internet connection is too slow/);
  expect(screen.queryByText(/has been sent/)).toBeNull();
  await press('Resend verification code');
  await screen.findByText(/has been sent/);
  // The countdown belongs to a code that was sent. After the lost request the same button could be
  // pressed without waiting.
  expect(screen.getByRole('button', { name: /Resend in \d+ seconds/ })).toBeDisabled();
});

test('when Firebase sends no code, the service sends one of its own', async () => {
  // This reply already says that Firebase sends the code, so the screen makes no first request of
  // its own.
  const defaultResponse = { error_code: 0, data: { otp_type: 'firebase' } };
  await open(['phone'], { defaultResponse });
  await screen.findByText(/A 6-digit code/);
  await typeCode('123456');
  // The request for a code has an empty code and a fallback function; the check has the typed code
  // and no fallback.
  expect(onFirebaseVerify.mock.calls).toEqual([
    ['phone', '', false, expect.any(Function)],
    ['phone', '123456', true],
  ]);
  // Calling the fallback plays the part of a Firebase failure. The 6-digit prompt gives way to a
  // 5-digit one, and the only recorded request is the resend.
  act(() => onFirebaseVerify.mock.calls[0][3]());
  await screen.findByText(/A 5-digit code/);
  expect(await asked()).toMatchObject([{ stage: 'resend-otp', provider: 'phone', user_id: account.id }]);
});

test('a code that is asked for again comes from Firebase if the service says so', async () => {
  await service.next(ASK, { lose: 'request' });
  await open(['phone']);
  await screen.findByText(/The internet connection is too slow/);
  await service.next(ASK, { body: { error_code: 0, data: { otp_type: 'firebase' } } });
  await press('Resend verification code');
  await screen.findByText(/A 6-digit code/);
  // After a resend, Firebase is asked without a fallback function, unlike when it sends the first
  // code.
  expect(onFirebaseVerify.mock.calls).toEqual([['phone', '', false]]);
});

test('a forgotten password is replaced once there is a screen for it', async () => {
  // Gives the route an empty screen to open, so the test can look at the name and props it was
  // opened with.
  registerBlank('NEW_FORGOT_PASSWORD');
  await open(['password'], { defaultParams: { is_special_verification: 100 } });
  const choose = async () => {
    await press('Forgot your password?');
    await user.press(await screen.findByText('Verify your email'));
  };
  // A reply without `data` counts as a failure even though its `error_code` is 0.
  await service.next(ASK, { body: { error_code: 0 } });
  await choose();
  await screen.findByText('Could not complete your request.');
  await press('Close');
  await choose();
  await waitFor(() => expect(openedScreen().name).toBe('NEW_FORGOT_PASSWORD'));
  expect(openedScreen().props).toMatchObject({ provider: 'email', contact: account.email, user: account });
  // The first recorded call belongs to the failed attempt and is cut off. The one left must carry
  // `is_special_verification` over from `defaultParams`.
  expect((await asked()).slice(1)).toMatchObject([
    { type: 'forgot-password', provider: 'email', user_id: account.id, is_special_verification: 100 },
  ]);
});
