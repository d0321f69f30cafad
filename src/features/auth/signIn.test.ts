/*
 * Drives the sign-in through the started app and checks which screens open, which words appear and
 * what is sent to the service. The tests validate a contact, wait with `settle` for a screen by
 * its name, and answer through the callbacks in that screen's props instead of typing. A reply
 * planned with `next` has to be in place before the call that it is meant for.
 */
import { waitFor } from '@testing-library/react-native';
import { isCodeAwaited } from '@/effects/signin/phoneCode';
import { isSignedIn } from '@/services/session';
import type { PreLoginShop } from '@/state';
import type { Plan } from '../../../dev/service/controls';
import { signIns } from '../../../dev/service/signIns';
import { useFirebase } from '../../../tests/firebase';
import { useSignInSteps } from '../../../tests/signInSteps';
import { openedScreen } from '../../../tests/startApp';
import { validateEmail, validatePhone } from './contacts';
import type { SecondStep } from './secondStep';
import { createFlow, type Mode } from './signInFlow';

const { start, settle, next, sent, press, choose } = useSignInSteps();
const CHECK = 'POST auth/signin-v2';
const VERIFY = 'POST auth/verification';
afterEach(() => jest.restoreAllMocks());

/**
 * The app has to start first, because createFlow reads the referral code from the store.
 */
async function startFlow(mode: Mode = 'signin', shop?: PreLoginShop) {
  await start();
  return createFlow(mode, shop);
}

/** The props of the verification screen. */
const getStep = () => openedScreen().props as SecondStep;

test('a number, a workplace and a code open the home tabs', async () => {
  const flow = await startFlow();
  validatePhone(flow, signIns.twoWorkplaces, true);
  await settle('SELECT_SHOP_PRE_LOGIN');
  // Not an id: choosing 1 leads to the workplace with id 2, as the next screen's data shows.
  choose(1);
  await settle('SWITCH_VERIFICATION');
  const { onFillVerify, data, defaultResponse } = getStep();
  expect(data).toMatchObject({ shop: { id: 2 }, signin_methods: ['phone'] });
  expect(defaultResponse).toMatchObject({ data: { otp_type: 'hoxly_otp' } });
  // The wrong code comes first, to show that the same screen and its callback still work once the
  // alert has been dismissed.
  onFillVerify('phone', '11111', 'hoxly_otp', false);
  await settle('SWITCH_VERIFICATION', 'This code is not correct.');
  press('onPressOkButton');
  await settle('SWITCH_VERIFICATION');
  onFillVerify('phone', '12345', 'hoxly_otp', false);
  await settle('TAB_INOUT_SHIFT');
  expect(isSignedIn()).toBe(true);

  const checks = await sent(CHECK);
  // One check for the number alone, one for the chosen workplace, and one that signs in. The wrong
  // code adds no fourth entry, so it never got as far as a sign-in.
  expect(checks.map(({ stage, shop_id }) => [stage, shop_id])).toEqual([
    ['validate', undefined],
    ['validate', 2],
    ['signin', 2],
  ]);
  expect(checks[0]).toMatchObject({ phone: '901000003', phone_code: '84', is_special_verification: 100 });
});

test('a code that the service hands out is not typed', async () => {
  validatePhone(await startFlow(), signIns.givenCode);
  await settle('TAB_INOUT_SHIFT');
  // The first call asks for a code and the second gives it back as 'direct'. The test itself never
  // fills one in.
  expect(await sent(VERIFY)).toMatchObject([{ provider: 'phone' }, { provider: 'direct', otp: '12345' }]);
});

// `as const` keeps 'password' and 'email' as literal types; as plain strings they would not fit a
// parameter that takes only certain methods.
test.each([
  ['a password', 'password', 'Password1'],
  ['a code', 'email', '12345'],
] as const)('an address and %s open the home tabs', async (_, method, value) => {
  validateEmail(await startFlow(), 'user2@example.com');
  await settle('SWITCH_VERIFICATION');
  expect(getStep().defaultParams).toMatchObject({ provider: 'email' });
  getStep().onFillVerify(method, value, 'hoxly_otp', false);
  await settle('TAB_INOUT_SHIFT');
});

test.each([
  ['is typed', { state: 'sent' }],
  ['is read by the phone', { state: 'verified', code: '123456' }],
] as const)('a code of Firebase that %s opens the chosen workplace', async (_, report) => {
  useFirebase(report);
  void validatePhone(await startFlow(), signIns.firebase);
  await settle('SWITCH_VERIFICATION');
  const { onFirebaseVerify, defaultResponse } = getStep();
  expect(defaultResponse).toMatchObject({ data: { otp_type: 'firebase' } });
  // An empty code with false only sets Firebase going. In the 'verified' case this is the only
  // call, as the code needs no typing.
  onFirebaseVerify('phone', '', false);
  if (report.state === 'sent') {
    // Typing has to wait until the app expects a code; before that, there would be nothing for
    // '123456' to answer.
    await waitFor(() => expect(isCodeAwaited()).toBe(true));
    onFirebaseVerify('phone', '123456', true);
  }
  await settle('TAB_INOUT_SHIFT');
  // The second verification call carries Firebase's token in place of the typed digits, whichever
  // way the code came in.
  expect((await sent(VERIFY))[1]).toMatchObject({ firebase_token: 'proof', shop_id: 1 });
});

test('an address that has not been verified gets another e-mail', async () => {
  validateEmail(await startFlow(), 'user7@example.com');
  await settle('INTRO', expect.stringContaining('has not been verified'));
  press('onPressLeftButton');
  // The press changes no screen to settle on, so the list of sent calls is polled until the
  // request shows up in it.
  await waitFor(async () =>
    expect(await sent('POST auth/send-verification-email')).toMatchObject([
      { email: 'user7@example.com', email_not_verified: 1 },
    ]),
  );
});

test('a switch asks about the one workplace', async () => {
  // The number belongs to two workplaces, but the flow already names one, so the verification
  // opens without the screen for choosing.
  validatePhone(await startFlow('switch', { id: 2 }), signIns.twoWorkplaces);
  await settle('SWITCH_VERIFICATION');
  expect(getStep().data.shop.id).toBe(2);
});

describe('a sign-in that fails', () => {
  // Cases without `call` and `reply` fail by the service's own answer to the contact; the others
  // get a planned reply. `words` is unknown because it may be a string or a Jest matcher.
  interface Case {
    readonly what: string;
    readonly contact?: string;
    readonly call?: string;
    readonly reply?: Omit<Plan, 'call'>;
    readonly words: unknown;
  }
  // An error_code of 0 with no data beside it: not a refusal, yet nothing to go on with.
  const empty = { body: { error_code: 0 } };
  const noNetwork = expect.stringContaining('internet connection');

  test.each<Case>([
    { what: 'an unknown number', contact: '0999999999', words: expect.stringContaining('Nobody is') },
    { what: 'an unknown address', contact: 'nobody@example.com', words: 'Email does not exist' },
    { what: 'a refusal', call: CHECK, reply: { body: { error_code: 5, message: 'No' } }, words: 'No' },
    { what: 'a reply that says nothing', call: CHECK, reply: empty, words: 'Please try again.' },
    { what: 'a lost network', call: CHECK, reply: { lose: 'reply' }, words: noNetwork },
  ])(
    'by $what says so, and leaves the form as it was',
    async ({ contact = signIns.employee, call, reply, words }) => {
      const flow = await startFlow();
      if (call && reply) await next(call, reply);
      const validate = contact.includes('@') ? validateEmail : validatePhone;
      void validate(flow, contact);
      // 'INTRO' is where the app stood before, so this shows that the failure has opened no
      // further screen.
      await settle('INTRO', words);
    },
  );

  // Here the contact is accepted and the failure comes with the code, so the user should still be
  // on the verification screen afterwards.
  test.each<Case>([
    { what: 'a code that brings nothing', call: VERIFY, reply: empty, words: 'Please try again.' },
    { what: 'a session that is missing', call: CHECK, reply: empty, words: 'Please try again.' },
    { what: 'a lost network', call: CHECK, reply: { lose: 'reply' }, words: noNetwork },
  ])('by $what leaves the code where it was typed', async ({ call = '', reply = {}, words }) => {
    void validatePhone(await startFlow(), signIns.employee);
    await settle('SWITCH_VERIFICATION');
    // Planned only now, because getting to this screen already makes calls to the same endpoints,
    // and an earlier plan would hit those.
    await next(call, reply);
    getStep().onFillVerify('phone', '12345', 'hoxly_otp', false);
    await settle('SWITCH_VERIFICATION', words);
  });
});
