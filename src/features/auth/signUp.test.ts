/*
 * Drives the sign-up, and the request for a forgotten password, through the form that asks for
 * personal details. `readForm` and `fillIn` work on the props of the screen that is open, so the
 * form has to be showing before either is called. The language and `DEV_MODE` are shared by the
 * whole module and are put back after each test, or one case would colour the next.
 */
import { waitFor } from '@testing-library/react-native';
import { createCatalogue, setIntl } from '@/messages/catalogue';
import { EnvironmentConfig } from '@/services/rest/environment';
import { selectors } from '@/state';
import { signIns } from '../../../dev/service/signIns';
import { useSignInSteps } from '../../../tests/signInSteps';
import { openedScreen } from '../../../tests/startApp';
import { validateEmail, validatePhone } from './contacts';
import { onForgotPass } from './emails';
import type { InputInfoProps } from './screens/useInputInfo';
import { createFlow } from './signInFlow';

const { start, settle, next, sent } = useSignInSteps();
const SIGN_UP = 'POST auth/signup-v2';
const email = 'new@example.org';

/** The fields of the form: "!" marks required ones, "=" those that can't be changed. */
function readForm() {
  const { inputArray } = openedScreen().props as InputInfoProps;
  return inputArray.map(
    ({ key, required, disabled, defaultValue = '' }) =>
      `${key}${required ? '!' : ''}${disabled ? '=' : ''}${defaultValue}`,
  );
}
/**
 * The dial code comes after the spread, so it is '84' whatever the values say.
 */
const fillIn = (values: Readonly<Record<string, string>>) =>
  (openedScreen().props as InputInfoProps).onFinish({ ...values, phone_code: '84' });

afterEach(() => {
  setIntl(createCatalogue('en'));
  EnvironmentConfig.DEV_MODE = 'production';
});

// English requires the e-mail address and Vietnamese the phone number, whichever of the two the
// person began with. The contact already given is locked, and 0999999999 appears without its
// leading zero.
test.each([
  ['en', validateEmail, email, [`email!=${email}`, 'fullname!', 'phone']],
  ['vi', validateEmail, email, [`email!=${email}`, 'fullname!', 'phone!']],
  ['en', validatePhone, '0999999999', ['phone!=999999999', 'fullname!', 'email!']],
  ['vi', validatePhone, '0999999999', ['phone!=999999999', 'fullname!', 'email']],
])('in "%s" a new person is asked for what is missing', async (locale, validate, contact, form) => {
  await start();
  setIntl(createCatalogue(locale));
  void validate(createFlow('signup'), contact);
  await settle('MODAL_INPUT_INFO');
  expect(readForm()).toEqual(form);
});

test('a sign-up opens the new workplace, which is asked about the company', async () => {
  const { getState } = await start();
  const flow = createFlow('signup');
  // Set on the flow after its creation, and expected as `referral_code` in the request, so the
  // flow is read when the form is sent.
  flow.referralCode = 'friend';
  void validateEmail(flow, email);
  // Nothing is awaited before this, so the form has to open within the call to validateEmail
  // itself.
  fillIn({ email, fullname: 'An' });
  await settle('UPDATE_COMPANY_INFO');
  await waitFor(() => expect(selectors.getUserOrganization(getState())).toMatchObject({ email }));
  expect(await sent(SIGN_UP)).toMatchObject([
    { email, fullname: 'An', phone_code: '84', provider: 'email', referral_code: 'friend' },
  ]);
});

test('somebody who is known signs in instead', async () => {
  await start();
  // The sign-up form opens for a known number too; only sending it leads to the choice of
  // workplaces.
  void validatePhone(createFlow('signup'), signIns.employee);
  fillIn({ phone: signIns.employee, fullname: 'An' });
  await settle('SELECT_SHOP_PRE_LOGIN');
});

test.each([
  ['a refusal', { body: { error_code: 5, message: 'Not today' } }, 'Not today'],
  ['a reply without a session', { body: { error_code: 0 } }, expect.stringContaining('error occurred')],
  ['a lost reply', { lose: 'reply' }, expect.stringContaining('try again')],
] as const)('after %s the form still knows what was typed', async (_, reply, words) => {
  await start();
  const flow = createFlow('signup');
  void validateEmail(flow, email);
  await next(SIGN_UP, reply);
  fillIn({ email, fullname: 'An', phone: '999999999' });
  await settle('MODAL_INPUT_INFO', words);
  // The same flow object is used again on purpose. The name and number typed before the failure
  // live in its details, and a new flow would open the form without them.
  void validateEmail(flow, email);
  expect(readForm()).toEqual([`email!=${email}`, 'fullname!An', 'phone999999999']);
});

// The flag goes with the sign-in in development and with the sign-up in production; undefined
// means that the field is absent from the request.
test.each([
  ['development', true, undefined],
  ['production', undefined, true],
] as const)('in %s the service tells its own trials apart', async (mode, inSignIn, inSignUp) => {
  await start();
  // Changed after the start and before any request, so both calls below are made in the mode under
  // test.
  EnvironmentConfig.DEV_MODE = mode;
  void validatePhone(createFlow('signin'), signIns.employee);
  await settle('SWITCH_VERIFICATION');
  void validateEmail(createFlow('signup'), email);
  fillIn({ email, fullname: 'An' });
  await settle('UPDATE_COMPANY_INFO');
  expect((await sent('POST auth/signin-v2'))[0]?.for_test_brute_force).toBe(inSignIn);
  expect((await sent(SIGN_UP))[0]?.for_test_brute_force).toBe(inSignUp);
});

test('a forgotten password is answered by e-mail', async () => {
  await start();
  onForgotPass(createFlow('signin'), 'user1@example.com');
  // There is no '=' here: the address is filled in beforehand but can still be changed.
  expect(readForm()).toEqual(['email_modal!user1@example.com']);
  fillIn({ email_modal: 'user1@example.com' });
  await settle('MODAL_INPUT_INFO', expect.stringContaining('password reset email was sent'));
});
