/*
 * Runs the second step of a sign-in: it picks a way to verify the account, has a code sent where
 * one is needed, and passes the password or code to the callbacks in `step`. At mount, `start`
 * either uses a reply that came with the props or goes through `choose`, which requests a code.
 * Replies to code requests end in `take`, which resets the countdown and the code field before any
 * follow-up runs. `codeType` then decides whether `verify` checks the code with Firebase or with
 * the service.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { showSignInAlert } from '@/effects/signin/signInAlert';
import { Messages } from '@/messages/signIn';
import { AuthType } from '@/services/constants';
import { showBriefMessage } from '@/services/notices';
import type { SignInReply } from '@/state';
import { useIntl } from '@/ui/intl';
import type { Method, SecondStep } from '../secondStep';
import { useCountDown } from '../useCountDown';
import { withSpinner } from '../withSpinner';
import { askForCode } from './askForCode';

const { AUTH_TYPE_FIREBASE, AUTH_TYPE_SMS } = AuthType;

type CodeMethod = Exclude<Method, 'password'>;

/**
 * A code goes to where the user has just typed, unless the account has no such method. An account of a provider
 * may have none of these: it gets the code by phone.
 */
function firstMethod({ data, defaultParams }: SecondStep): Method {
  // A password wins over both codes, so no code is sent at mount for such an account.
  if (data.signin_methods.includes('password')) return 'password';
  const contacts =
    defaultParams.provider === 'email' ? (['email', 'phone'] as const) : (['phone', 'email'] as const);
  // The method must be listed and the account must have that contact. With provider 'phone',
  // methods ['email'] and an email on record, 'phone' is refused and 'email' is taken.
  const isOpen = (method: CodeMethod) => data.signin_methods.includes(method) && !!data.user[method];
  return contacts.find(isOpen) ?? 'phone';
}

export function useSecondStep(step: SecondStep) {
  const { data, defaultResponse, phone_code, onFillVerify, onFirebaseVerify } = step;
  const { id: user_id, email, phone } = data.user;
  const { formatMessage } = useIntl();
  // The returned `left` is 0 while `codeType` is unset, so a countdown from the previous method
  // doesn't show after `choose`.
  const { left, round, restart } = useCountDown(false);
  const [method, setMethod] = useState(() => firstMethod(step));
  /** Unknown until a code has been sent. */
  const [codeType, setCodeType] = useState<string>();
  const [code, onChangeCode] = useState('');
  const [password, onChangePassword] = useState('');

  const request = (provider: CodeMethod, contact: object, follow?: (sent: SignInReply) => void) =>
    void withSpinner(async () => {
      const reply = await askForCode(step, { provider, ...contact });
      return () => take(reply.data, follow);
    });

  function take(sent: SignInReply | undefined, follow?: (sent: SignInReply) => void) {
    // Without data, the old code, its type and the countdown stay as they were.
    if (!sent) return showSignInAlert();
    restart();
    // Must come before `follow`, which may put a returned code into the same field.
    onChangeCode('');
    setCodeType(sent.otp_type ?? AUTH_TYPE_SMS);
    follow?.(sent);
  }

  /** If Firebase can't send a code, the service sends one of its own. */
  const resend = (provider: CodeMethod, follow?: (sent: SignInReply) => void) =>
    request(provider, { email, phone, phone_code, user_id, stage: 'resend-otp' }, follow);

  function followPhone({ otp_type, otp }: SignInReply) {
    // The failure callback calls `resend` without a `follow`, so a reply that names Firebase again
    // can't start a loop.
    if (otp_type === AUTH_TYPE_FIREBASE) return onFirebaseVerify('phone', '', false, () => resend('phone'));
    if (!otp) return;
    onChangeCode(String(otp));
    // The code is passed on directly because the state set above is only visible in the next
    // render. `true` marks it as not typed, which makes the provider 'direct'.
    onFillVerify('phone', String(otp), AUTH_TYPE_SMS, true);
  }

  function choose(next: Method) {
    setMethod(next);
    setCodeType(undefined);
    onChangePassword('');
    if (next === 'email') request(next, { email });
    if (next === 'phone') request(next, { phone, phone_code }, followPhone);
  }

  const start = useEffectEvent(() => {
    // A reply that is already there saves a second request, but only if the phone is the first
    // method.
    if (method === 'phone' && defaultResponse?.data) take(defaultResponse.data, followPhone);
    else choose(method);
  });
  useEffect(() => start(), []);

  // A caller can pass the code just entered, without waiting for the state to catch up.
  function verify(entered = code) {
    if (method === 'password')
      return password
        ? onFillVerify(method, password, AUTH_TYPE_SMS, false)
        : showBriefMessage(formatMessage(Messages.password_not_empty));
    if (!entered) return showBriefMessage(formatMessage(Messages.otp_not_empty));
    if (codeType === AUTH_TYPE_FIREBASE) return onFirebaseVerify('phone', entered, true);
    onFillVerify(method, entered, AUTH_TYPE_SMS, false);
  }

  return {
    method,
    choose,
    codeType,
    code,
    onChangeCode,
    password,
    onChangePassword,
    left: codeType ? left : 0,
    round,
    // Firebase gets no failure callback here, as the service has just been asked to resend.
    resend: () =>
      method !== 'password' &&
      resend(method, sent => sent.otp_type === AUTH_TYPE_FIREBASE && onFirebaseVerify('phone', '', false)),
    verify,
  };
}
