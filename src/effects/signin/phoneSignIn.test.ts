/*
 * Drives the phone sign-in from a dispatched action to the screen and dialogs it ends in, and in
 * places checks the requests that were sent. Every test begins with start(), and settle() waits
 * for the expected end. Replies planned with next() and reports given to useFirebase() have to be
 * in place before the action that uses them. In the tables, `ends` names the screen first and then
 * the dialogs.
 */
import { waitFor } from '@testing-library/react-native';
import { phoneVerification } from '@/platform/signIn/phoneVerification';
import type { PhoneReport } from '@/platform/signIn/phoneVerification.types';
import { isSignedIn, readStoredTokens } from '@/services/session';
import { actions } from '@/state';
import type { Plan } from '../../../dev/service/controls';
import { signIns } from '../../../dev/service/signIns';
import { useFirebase } from '../../../tests/firebase';
import { useSignInSteps } from '../../../tests/signInSteps';
import { openedScreen } from '../../../tests/startApp';

const { start, settle, next, sent, press, choose } = useSignInSteps();
const dialCode = '84';
const PRE_LOGIN = 'POST auth/validate-pre-login';
const LOGIN = 'POST auth/login';
// Undoes the spy on phoneVerification.verify, so that it does not reach later tests.
afterEach(() => jest.restoreAllMocks());

describe('a phone number', () => {
  // One row of the table. Fields that the test does not take out by name are spread into the
  // action, so a field added here becomes part of the request.
  interface Case {
    readonly what: string;
    readonly phoneNumber?: string;
    readonly dialCode?: string;
    readonly forceSmsLogin?: boolean;
    readonly reply?: Omit<Plan, 'call'>;
    readonly reports?: readonly Partial<PhoneReport>[];
    /**
     * A dialog is unknown rather than a string because some rows give a matcher for part of the
     * text.
     */
    readonly ends: readonly [screen: string, ...dialogs: unknown[]];
    readonly props?: object;
  }
  // Matches part of the text only, since a timeout adds "(timeout)" to the message.
  const notSent = expect.stringContaining('when sending the verification code');

  // An empty report `{}` makes Firebase fail. With dial code 84 the service is then asked again
  // and sends its own code; with dial code 1 and Firebase available there is no second request,
  // and the user is told. The other row with dial code 1 gives no reports, so Firebase is
  // unavailable, and that alone is enough for a code from the service.
  test.each<Case>([
    {
      what: 'gets a code from the service',
      ends: ['INPUT_VERIFICATION_CODE'],
      props: { login_type: 'hoxly_otp', code: undefined },
    },
    {
      what: 'gets a code that need not be typed',
      phoneNumber: signIns.givenCode,
      ends: ['INPUT_VERIFICATION_CODE'],
      props: { login_type: 'hoxly_otp', code: '12345' },
    },
    {
      what: 'gets a code from Firebase',
      phoneNumber: signIns.firebase,
      reports: [{ state: 'sent' }],
      ends: ['INPUT_VERIFICATION_CODE'],
      props: { login_type: 'firebase' },
    },
    {
      what: 'gets a code from the service if Firebase fails',
      phoneNumber: signIns.firebase,
      reports: [{}],
      ends: ['INPUT_VERIFICATION_CODE'],
      props: { login_type: 'hoxly_otp' },
    },
    {
      what: 'gets a code from the service if there is no Firebase',
      phoneNumber: signIns.firebase,
      dialCode: '1',
      ends: ['INPUT_VERIFICATION_CODE'],
      props: { login_type: 'hoxly_otp' },
    },
    {
      what: 'from another country is told that Firebase has failed',
      phoneNumber: signIns.firebase,
      dialCode: '1',
      reports: [{}],
      ends: ['INTRO', notSent],
    },
    {
      what: 'is told when Firebase has timed out',
      phoneNumber: signIns.firebase,
      reports: [{ state: 'timeout' }],
      ends: ['INTRO', notSent],
    },
    {
      what: 'that Firebase proves by itself needs no code',
      phoneNumber: signIns.firebase,
      reports: [{ state: 'verified', code: '123456' }],
      ends: ['TAB_INOUT_SHIFT'],
    },
    {
      what: 'with two workplaces gets to choose one',
      phoneNumber: signIns.twoWorkplaces,
      ends: ['SELECT_SHOP_PRE_LOGIN'],
    },
    {
      what: 'is refused in the words of the service',
      reply: { body: { error_code: 5, message: 'Try tomorrow' } },
      ends: ['INTRO', 'Try tomorrow'],
    },
    {
      what: 'is told about a lost network',
      reply: { lose: 'reply' },
      ends: ['INTRO', expect.stringContaining('internet connection')],
    },
    {
      what: 'is told when the reply says nothing',
      reply: { body: { error_code: 0 } },
      ends: ['INTRO', 'Please try again.'],
    },
    {
      what: 'is told when the service has no code of its own',
      phoneNumber: signIns.firebase,
      forceSmsLogin: true,
      ends: ['INTRO', 'Please try again.'],
    },
  ])('$what', async ({ reply, reports, ends, props = {}, what: _, ...request }) => {
    const { dispatch } = await start();
    if (reply) await next(PRE_LOGIN, reply);
    if (reports) useFirebase(...reports);
    // `request` comes last, so that a row's own number or dial code replaces the defaults.
    dispatch(actions.registerPhoneCodeRequest({ dialCode, phoneNumber: signIns.employee, ...request }));
    await settle(...ends);
    // A row without props expects an empty object, which whatever the screen was given will match.
    expect(openedScreen().props ?? {}).toMatchObject(props);
  });

  test('gets a code from the service if Firebase cannot even be asked', async () => {
    const { dispatch } = await start();
    // Needed although no report is given: if Firebase were unavailable, sendFirebaseCode would
    // return before it reaches verify.
    useFirebase();
    // A throw takes another path than a failed report. sendFirebaseCode catches it while the
    // channel is being set up and emits an error, which the buffer holds until it is taken. From
    // there the fallback for dial code 84 runs as usual.
    jest.spyOn(phoneVerification, 'verify').mockImplementation(() => {
      throw new Error('No Firebase app');
    });
    dispatch(actions.registerPhoneCodeRequest({ dialCode, phoneNumber: signIns.firebase }));
    await settle('INPUT_VERIFICATION_CODE');
  });

  test('goes on with the workplace that was chosen', async () => {
    const { dispatch } = await start();
    dispatch(actions.registerPhoneCodeRequest({ dialCode, phoneNumber: signIns.twoWorkplaces }));
    await settle('SELECT_SHOP_PRE_LOGIN');
    choose(1);
    await settle('INPUT_VERIFICATION_CODE');
    expect(openedScreen().props).toMatchObject({ shop_username: 'hatde' });
    // The first request brings the list of workplaces, the second repeats it with the chosen one.
    expect(await sent(PRE_LOGIN)).toHaveLength(2);
  });
});

// The rows cover the three branches for the number of workplaces found: none, exactly one, and
// several.
test.each([
  ['nobody', '0999999999', 'INTRO', 'Please try again.'],
  ['one workplace', signIns.employee, 'INPUT_VERIFICATION_CODE'],
  ['two workplaces', signIns.twoWorkplaces, 'SELECT_SHOP_PRE_LOGIN'],
])('a number of %s is looked up before a code is sent', async (_, phoneNumber, ...ends) => {
  const { dispatch } = await start();
  dispatch(actions.preRegisterPhoneCodeRequest({ dialCode, phoneNumber }));
  // Rows differ in length, so the cast states that a screen comes first, with or without dialogs
  // after it.
  await settle(...(ends as [string, ...string[]]));
});

test('switching workplaces starts with the phone number', async () => {
  const { dispatch } = await start();
  // This action calls its fields phone and phoneCode. The saga renames them and passes no
  // workplace, which is why the chooser opens again.
  dispatch(actions.switchShop({ phone: signIns.twoWorkplaces, phoneCode: dialCode }));
  await settle('SELECT_SHOP_PRE_LOGIN');
});

describe('a code', () => {
  // The number and the workplace are used twice, to request the code and to check it. `reply` is
  // meant for the login call only.
  interface Case {
    readonly what: string;
    readonly phoneNumber?: string;
    readonly shop_username?: string;
    readonly code?: string;
    readonly reply?: Omit<Plan, 'call'>;
    readonly ends: readonly [screen: string, ...dialogs: unknown[]];
  }
  const OPEN = 'INPUT_VERIFICATION_CODE';
  const wrongCode = 'Invalid authentication code! Please try again';

  // Requests a code through the app itself, so that the login type comes from a reply and is not
  // set by the test.
  async function askForCode(phoneNumber: string, shop_username?: string) {
    const store = await start();
    store.dispatch(actions.registerPhoneCodeRequest({ dialCode, phoneNumber, shop_username }));
    await settle(OPEN);
    return store;
  }

  // Failing rows stay on the screen for the code, apart from the last one. Its reply has data and
  // no refusal, so it is passed to verifyFirebaseToken, and the user ends at the phone number
  // because no session comes of it.
  test.each<Case>([
    { what: 'opens the home tabs', ends: ['TAB_INOUT_SHIFT'] },
    { what: 'that is wrong can be typed again', code: '11111', ends: [OPEN, wrongCode] },
    {
      what: 'stays when the network is lost',
      reply: { lose: 'reply' },
      ends: [OPEN, expect.stringContaining('internet connection')],
    },
    {
      what: 'stays when the service refuses',
      reply: { body: { error_code: 5, message: 'It has expired' } },
      ends: [OPEN, 'It has expired'],
    },
    {
      what: 'is refused if nobody has the number',
      phoneNumber: '0999999999',
      ends: [OPEN, expect.stringContaining('not registered')],
    },
    {
      what: 'is refused for an unknown workplace',
      shop_username: 'nowhere',
      ends: [OPEN, 'Workplace not found.'],
    },
    {
      what: "is refused for somebody else's workplace",
      shop_username: 'hatde',
      ends: [OPEN, "You don't belong to this workplace."],
    },
    {
      what: 'is refused for an unknown reason',
      reply: { body: { data: { error_login: 1, error_type: 'new' } } },
      ends: [OPEN, 'Please try again.'],
    },
    {
      what: 'that brings no session leads back to the beginning',
      reply: { body: { data: { api_token: 'token' } } },
      ends: ['INPUT_PHONE_EMAIL', 'Please try again.'],
    },
  ])('$what', async ({ phoneNumber = signIns.employee, shop_username, code = '12345', reply, ends }) => {
    const { dispatch } = await askForCode(phoneNumber, shop_username);
    if (reply) await next(LOGIN, reply);
    dispatch(actions.activePhoneCodeResquest({ dialCode, phoneNumber, shop_username, code }));
    await settle(...ends);
    // Only the home tabs may go with a session, so each failing row also proves that nobody was
    // signed in.
    expect(isSignedIn()).toBe(ends[0] === 'TAB_INOUT_SHIFT');
  });

  test('that is refused leads back to the start, once the user has read why', async () => {
    const { dispatch } = await askForCode('0999999999');
    dispatch(actions.activePhoneCodeResquest({ dialCode, phoneNumber: '0999999999', code: '12345' }));
    await settle(OPEN, expect.stringContaining('not registered'));
    // Until this press the dialog lies over the screen for the code; its button handler is what
    // opens the phone number.
    press('onPressOkButton');
    await settle('INPUT_PHONE_EMAIL');
  });

  test('from Firebase is checked by Firebase, and proves the number to the service', async () => {
    const phoneNumber = signIns.firebase;
    // One report serves both tries below, because a wrong code does not clear the snapshot that
    // confirmFirebaseCode reads.
    useFirebase({ state: 'sent' });
    const { dispatch } = await askForCode(phoneNumber);
    const check = (code: string) =>
      dispatch(actions.activePhoneCodeResquest({ dialCode, phoneNumber, code }));
    check('111111');
    await settle(OPEN, wrongCode);
    // The wrong code fails while the proof is being made, before the login request is built.
    expect(await sent(LOGIN)).toEqual([]);
    // askAgain shows its dialog through the store's modal, which is closed by another handler than
    // the system alerts.
    press('onPressLeftButton');
    check('123456');
    await settle('TAB_INOUT_SHIFT');
    // A single request is expected, from the second try, with Firebase's proof as the evidence.
    expect(await sent(LOGIN)).toMatchObject([{ firebase_token: 'proof', login_type: 'firebase' }]);
  });
});

describe('a code of Firebase, for a screen of its own,', () => {
  // Punctuated on purpose: toNationalNumber reduces it to 901000001, and with the dial code in
  // front it becomes +84901000001.
  const request = { dialCode, phoneNumber: '(090) 100-0001' };
  const onFailure = jest.fn();
  // The mock is shared between tests, so its count has to start from zero each time.
  beforeEach(() => onFailure.mockClear());

  // The last three rows follow the order in tellNotSent. An invalid number is known by its native
  // code. Too many requests are known by `code`, which wins over the message 'Quota'. An error
  // that is neither is shown in Firebase's own words.
  test.each<{
    readonly what: string;
    readonly options?: object;
    readonly report: Partial<PhoneReport>;
    readonly ends: readonly [screen: string, ...dialogs: unknown[]];
    /**
     * Expected calls of callbackFail, none if left out. Where that callback is given, it takes the
     * place of the dialog.
     */
    readonly failures?: number;
  }>([
    { what: 'opens the modal for it', report: { state: 'sent' }, ends: ['INPUT_OTP_MODAL'] },
    {
      what: 'opens no modal if the screen has a field for it',
      options: { isNewSignIn: true },
      report: { state: 'sent' },
      ends: ['INTRO'],
    },
    {
      what: 'can be replaced when it is not sent',
      options: { callbackFail: onFailure },
      report: {},
      ends: ['INTRO'],
      failures: 1,
    },
    {
      what: 'is not sent to an invalid number',
      report: { error: { nativeErrorCode: 'ERROR_INVALID_PHONE_NUMBER' } },
      ends: ['INTRO', 'This is not a valid phone number.'],
    },
    {
      what: 'is not sent after too many requests',
      report: { error: { code: 'auth/too-many-requests', nativeErrorMessage: 'Quota' } },
      ends: ['INTRO', expect.stringContaining('Too many requests')],
    },
    {
      what: 'is not sent for a reason that only Firebase knows',
      report: { error: { code: 'auth/unknown', nativeErrorMessage: 'Odd' } },
      ends: ['INTRO', 'Odd'],
    },
  ])('$what', async ({ options, report, ends, failures = 0 }) => {
    // The returned list fills up as numbers are passed to Firebase, so it is read only after the
    // dispatch.
    const numbers = useFirebase(report);
    const { dispatch } = await start();
    dispatch(actions.fetchRequestFirebaseOtp({ ...request, ...options }));
    // Comparing the whole list also shows that just one code was requested.
    await waitFor(() => expect(numbers).toEqual(['+84901000001']));
    // By then the report has been handled, even if nothing is shown for it.
    await new Promise(resolve => setTimeout(resolve, 50));
    await settle(...ends);
    expect(onFailure).toHaveBeenCalledTimes(failures);
  });

  test('is exchanged for a token, and signs up', async () => {
    useFirebase({ state: 'sent' });
    const { dispatch } = await start();
    dispatch(actions.fetchRequestFirebaseOtp(request));
    await settle('INPUT_OTP_MODAL');
    const callback = jest.fn();
    // '111111' takes the branch for a wrong code, while the other two get their words from the
    // error itself. None of them uses up the sent report, so the next code can be tried without a
    // new request.
    for (const [otp, words] of [
      ['111111', 'Invalid verification code'],
      ['654321', expect.stringContaining('has expired')],
      ['999999', 'Odd'],
    ]) {
      dispatch(actions.verifyFirebaseOtpV2({ otp, callback }));
      await settle('INPUT_OTP_MODAL', words);
      // Closes the alert, so that the next round starts without one.
      press('onPressOkButton');
    }
    dispatch(actions.verifyFirebaseOtpV2({ otp: '123456', callback }));
    // A single call in the list proves that the three failed codes never reached the callback.
    await waitFor(() => expect(callback.mock.calls).toEqual([['proof']]));

    const params = { phone: '999999999', phone_code: dialCode, fullname: 'An' };
    // The same report is confirmed once more here, now with the sign-up request as the next step.
    dispatch(actions.verifyFirebaseOtp({ otp: '123456', mode: 'signup', params }));
    await settle('UPDATE_COMPANY_INFO');
    // Exactly one request is expected. It carries the params unchanged, the proof, and the
    // utm_source that a sign-in would leave out.
    expect(await sent('POST auth/signup/phone')).toMatchObject([
      { ...params, firebase_token: 'proof', utm_source: 'hoxly_app' },
    ]);
    // Without it, the session ends as soon as the first token does.
    expect(await readStoredTokens()).toMatchObject({ refresh_token: expect.stringContaining('.') });
  });
});
