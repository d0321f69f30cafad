import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';
import { eventTrack } from '@/services/reporting/analytics';
import { notify } from '@/services/reporting/crashReporter';
import { actions } from '@/state';
import { codeLength } from '../codeLength';
import { useCountDown } from '../useCountDown';

interface SentCode {
  /** As the user typed it. */
  readonly phoneNumber: string;
  readonly dialCode: string;
  readonly shop_username?: string;
  /** Who sent the code. */
  readonly login_type?: string;
}

export interface SignInCodeProps extends SentCode {
  /** Returned by the service itself, and submitted without any typing. */
  readonly code?: string | number;
  readonly sendType?: string;
}

/** Loads the workflow while the user types, so that nobody waits after the last digit. */
const prepare = () => void import('@/effects/signin/codeCheck').catch(notify);

export function useSignInCode({ code: given = '', sendType, login_type, ...phone }: SignInCodeProps) {
  const dispatch = useDispatch();
  const { left, round } = useCountDown();
  const [code, onChangeCode] = useState(String(given));

  function submit(entered: string) {
    if (entered) dispatch(actions.activePhoneCodeResquest({ ...phone, code: entered, type: sendType }));
  }
  const submitGiven = useEffectEvent(() => submit(code));
  useEffect(() => submitGiven(), []);
  useEffect(prepare, []);

  function resend() {
    eventTrack('Press ResendOTP');
    dispatch(actions.registerPhoneCodeRequest({ ...phone, type: 'resend-otp' }));
  }

  return { ...phone, length: codeLength(login_type), code, onChangeCode, submit, left, round, resend };
}
