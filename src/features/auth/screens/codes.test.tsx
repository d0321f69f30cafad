import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { App } from '@/app/App';
import { registerScreens } from '@/app/screens';
import { loadScreen, untilAllIsSaved } from '@/platform/navigation';
import { phoneVerification } from '@/platform/signIn/phoneVerification';
import type { PhoneReport } from '@/platform/signIn/phoneVerification.types';
import { gotoIntro, gotoRoute } from '@/services/navigation';
import { isSignedIn } from '@/services/session';
import { useFirebase } from '../../../../tests/firebase';
import { press } from '../../../../tests/press';
import { useStandIn } from '../../../../tests/standIn';
import { openedScreen, startApp } from '../../../../tests/startApp';
import { CodeBoxes } from '../CodeBoxes';

const service = useStandIn();
const LABEL = 'Enter the verification code';

/**
 * Sets the whole text of the field and does not add to it, as a change reported by the field
 * would.
 */
const typeCode = (text: string) => fireEvent.changeText(screen.getByLabelText(LABEL), text);

beforeAll(async () => {
  registerScreens();
  await Promise.all(
    ['INTRO', 'SIGNUP', 'INPUT_PHONE', 'INPUT_VERIFICATION_CODE', 'TAB_ACCOUNT'].map(loadScreen),
  );
});

async function start() {
  render(<App store={await startApp()} />);
  await screen.findAllByRole('tab');
}

// Each row lists the texts that the field reports in turn and the code expected last. After "9",
// the text "912345" counts as 12345 pasted behind it, and the 9 is dropped. After the full 11111,
// the sixth digit in "111112" begins a new code, so the next text is "23".
test.each([
  ['typed digit by digit', ['1', '12', '123', '1234', '12345'], '12345'],
  ['pasted with the words around it', ['Your code is 12 345.'], '12345'],
  ['pasted after a digit', ['9', '912345'], '12345'],
  ['too long', ['1234567'], '12345'],
  ['followed by the next one', ['11111', '111112', '23', '234', '2345', '23456'], '23456'],
])('a code %s is handed on when it is whole', (_, texts, code) => {
  const onFilled = jest.fn();
  // CodeBoxes gets its code from outside, so a parent has to keep it. Each text is then judged
  // against the one before.
  const Field = () => {
    const [typed, setTyped] = useState('');
    return <CodeBoxes length={5} code={typed} onChangeCode={setTyped} onFilled={onFilled} />;
  };
  render(<Field />);
  for (const text of texts) fireEvent.changeText(screen.getByLabelText(LABEL), text);
  // Looks at the last call, since the row with two codes fills the boxes twice.
  expect(onFilled).toHaveBeenLastCalledWith(code);
  expect(screen.getByLabelText(LABEL).props.value).toBe(code);
});

test('the older way in asks for the number, and again for a code that is wrong', async () => {
  await start();
  act(() => gotoRoute('INPUT_PHONE'));
  // Typed with a leading zero and spaces; the page for the code shows it as 901000001.
  fireEvent.changeText(await screen.findByLabelText('Phone number'), '0901 000 001');
  await press('Sign In');
  await press('Confirm');
  await screen.findByText('901000001');
  typeCode('11111');
  await screen.findByText('Invalid authentication code! Please try again');
  await press('Agree');
  // One digit more than the refused 11111 begins a new code, so the boxes need no clearing before
  // 12345.
  typeCode('111111');
  typeCode('12345');
  await waitFor(() => expect(isSignedIn()).toBe(true));
  await screen.findByRole('tab', { name: 'More' });
});

describe('a new workplace', () => {
  const REGISTER = 'POST employee/register-shop';
  const shop = { signUp: true, name: 'Lê Mới', phoneNumber: '0977000001', dialCode: '84' } as const;
  // The fields of the latest registration, or an empty object if there was none, so that the
  // comparison fails and not the lookup.
  const registered = async () => Object.fromEntries((await service.calls(REGISTER)).at(-1)?.fields ?? []);

  // Goes straight to the page for the code, without the form. The argument adds props, such as
  // those of a code that Firebase has sent.
  async function open(more?: object) {
    await start();
    act(() => gotoRoute('INPUT_VERIFICATION_CODE', { ...shop, ...more }));
    await screen.findByText('977000001');
  }
  async function enter() {
    await screen.findByText('Congratulations on your successful registration');
    await press('Agree');
    // The set-up of the company may already lie above.
    await screen.findByText('Lê Mới', { includeHiddenElements: true });
  }

  test('is made with the code', async () => {
    await open();
    typeCode('12345');
    await enter();
    expect(await registered()).toMatchObject({ name: 'Lê Mới', phone: '0977000001', hoxly_otp: '12345' });
  });

  test('is made with the proof that Firebase gives for a code, which says why it refuses another', async () => {
    useFirebase();
    // The snapshot stands for a code already sent, so the page can check what is typed against v1.
    // Codes of Firebase have six digits in these tests, those of the service five.
    await open({ login_type: 'firebase', phoneAuthSnapshot: { state: 'sent', verificationId: 'v1' } });
    for (const [code, reason] of [
      ['111111', /Invalid authentication code/],
      ['654321', /has expired/],
    ] as const) {
      typeCode(code);
      await screen.findByText(reason);
      await press('Close');
    }
    typeCode('123456');
    await enter();
    // The service gets the token that Firebase gave for the code as its proof.
    expect(await registered()).toMatchObject({ firebase_token: 'proof', sms_confirm: 1 });
  });

  // The answer to the request for a new code decides. A code in it goes back as the proof, with
  // the number 12345 turned into text, and the type "normal" leads to is_auto_mobile instead.
  test.each([
    ['hands the code out itself', { otp_type: 'hoxly_otp', hoxly_otp: 12345 }, { hoxly_otp: '12345' }],
    ['wants none', { otp_type: 'normal' }, { is_auto_mobile: 1 }],
  ])('needs no typing when the service %s', async (_, data, proof) => {
    await open();
    // Meant for the request that the resend button makes; the registration after it gets the usual
    // answer.
    await service.next(REGISTER, { body: { error_code: 0, data } });
    await press('Resend verification code');
    await press('Confirm');
    await enter();
    expect(await registered()).toMatchObject({ ...proof, sms_confirm: 1 });
  });

  describe('from the form', () => {
    const bodies = async () =>
      (await service.calls(REGISTER)).map(({ fields }) => Object.fromEntries(fields));

    async function fill(phone: string) {
      await start();
      act(() => gotoRoute('SIGNUP'));
      fireEvent.changeText(await screen.findByLabelText(/^Full name/), 'Lê Mới');
      fireEvent.changeText(screen.getByLabelText('Phone number'), phone);
      await press('Register');
    }

    test('is offered a sign-in first if the number is known', async () => {
      await fill('0901000003');
      await screen.findByText(/included in 2 companies/);
      await press('Continue signing up');
      await screen.findByText('901000003');
      // The first request asks whether the number is known. The one after "Continue signing up"
      // turns that check off, as the user has already answered.
      expect((await bodies()).map(({ is_check_duplicate }) => is_check_duplicate)).toEqual([true, false]);
    });

    test('gets a code of the service if Firebase sends none', async () => {
      // Collects the numbers given to Firebase, which then refuses them. 0977000001 has to arrive
      // as +84977000001, with the dial code in place of the zero.
      const numbers = useFirebase({ error: { nativeErrorCode: 'ERROR_INVALID_PHONE_NUMBER' } });
      await service.next(REGISTER, { body: { error_code: 0, data: { otp_type: 'firebase' } } });
      await fill('0977000001');
      await screen.findByText('977000001');
      expect(numbers).toEqual(['+84977000001']);
      // After the refusal the app asks the service for a code of its own, without another check
      // for duplicates.
      expect((await bodies()).at(-1)).toMatchObject({ type: 'resend-otp', is_check_duplicate: false });
    });

    test('is made once if the phone proves its number before the page for the code has opened', async () => {
      useFirebase();
      // Both reports come before verify has returned, so the proof is there before the page for
      // the code can be.
      jest.mocked(phoneVerification.verify).mockImplementation((_, listener) => {
        listener({ state: 'sent', verificationId: 'v1' });
        listener({ state: 'verified', verificationId: 'v1', code: '123456' });
        return () => {};
      });
      await service.next(REGISTER, { body: { error_code: 0, data: { otp_type: 'firebase' } } });
      // Answers are used up in order: the first request learns that Firebase is to send the code,
      // and the registration then takes a second. That leaves time to type the code while it is
      // under way.
      await service.next(REGISTER, { delay: 1000 });
      await fill('0977000001');
      await screen.findByText('977000001');
      typeCode('123456');
      await screen.findByText('Congratulations on your successful registration');
      // Waits a little longer, so that a second registration sent late would be counted too.
      await act(() => new Promise(resolve => setTimeout(resolve, 500)));
      // Only requests that carry a proof have sms_confirm, so the one that asked for the code is
      // not counted.
      expect((await bodies()).filter(({ sms_confirm }) => sms_confirm)).toHaveLength(1);
    });

    test('keeps nothing waiting once people have left it before Firebase has sent a code', async () => {
      useFirebase();
      const { verify } = phoneVerification;
      // The listener is not called, as if Firebase stayed silent.
      jest.mocked(verify).mockReturnValue(() => {});
      await service.next(REGISTER, { body: { error_code: 0, data: { otp_type: 'firebase' } } });
      await fill('0977000001');
      await waitFor(() => expect(verify).toHaveBeenCalled());
      act(gotoIntro);
      // Ends only when the app has nothing left to save, so something still waiting for Firebase
      // would hold the test up until it times out.
      await act(untilAllIsSaved);
    });

    test('leads back to the form if the answer to what the phone proved is lost', async () => {
      useFirebase();
      jest.mocked(phoneVerification.verify).mockImplementation((_, listener) => {
        listener({ state: 'sent', verificationId: 'v1' });
        listener({ state: 'verified', verificationId: 'v1', code: '123456' });
        return () => {};
      });
      await service.next(REGISTER, { body: { error_code: 0, data: { otp_type: 'firebase' } } });
      // The answer is lost on its way back, so the app cannot tell whether the workplace exists.
      await service.next(REGISTER, { delay: 500, lose: 'reply' });
      await fill('0977000001');
      await screen.findByText('977000001');
      await screen.findByText(/not known whether/);
      await press('OK');
      typeCode('123456');
      // The typed code must not register again, since the first attempt may have succeeded. The
      // form is where the number can be looked up anew.
      await waitFor(() => expect(openedScreen().name).toBe('SIGNUP'));
      expect((await bodies()).filter(({ sms_confirm }) => sms_confirm)).toHaveLength(1);
    });

    test('is made once if the phone reads the code while somebody types it', async () => {
      useFirebase();
      // Replaced by the listener once verify is called, which lets the test report at a moment of
      // its choosing.
      let report: (report: PhoneReport) => void = () => {};
      jest.mocked(phoneVerification.verify).mockImplementation((_, listener) => {
        report = listener;
        listener({ state: 'sent', verificationId: 'v1' });
        return () => {};
      });
      await service.next(REGISTER, { body: { error_code: 0, data: { otp_type: 'firebase' } } });
      await fill('0977000001');
      await screen.findByText('977000001');
      typeCode('123456');
      const read = () => act(async () => report({ state: 'verified', verificationId: 'v1', code: '123456' }));
      // The phone's report follows right after the typed code, while that one may still be on its
      // way. It is repeated after the success, and neither report may lead to another
      // registration.
      await read();
      await screen.findByText('Congratulations on your successful registration');
      await read();
      await press('Agree');
      await screen.findByText('Lê Mới', { includeHiddenElements: true });
      expect((await bodies()).filter(({ sms_confirm }) => sms_confirm)).toHaveLength(1);
    });
  });
});
