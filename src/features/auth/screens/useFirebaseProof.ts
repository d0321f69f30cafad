import { useEffect, useRef } from 'react';
import { isWrongCode } from '@/effects/signin/phoneCode';
import { showSignInAlert } from '@/effects/signin/signInAlert';
import { Messages } from '@/messages/auth';
import { Messages as Common } from '@/messages/common';
import { phoneVerification } from '@/platform/signIn/phoneVerification';
import type { PhoneReport } from '@/platform/signIn/phoneVerification.types';
import { notify } from '@/services/reporting/crashReporter';
import { explainAuthError } from '@/services/session/authErrors';
import { toNationalNumber } from '@/services/words/phoneNumber';
import { useIntl } from '@/ui/intl';
import type { NewShop } from './newShop';

interface Proof {
  readonly firebase_token: string;
}

/** Verifies a phone number with Firebase, which may also do so by itself while the screen is open. */
export function useFirebaseProof(first: PhoneReport | undefined, onProved: (proof: Proof) => void) {
  const { formatMessage } = useIntl();
  const report = useRef(first);
  const stop = useRef(() => {});
  useEffect(() => () => stop.current(), []);

  const fail = (error: unknown, content: string) => {
    notify(error);
    showSignInAlert({ title: Common.verify_failed, content });
  };
  const failToSend = (error: unknown) => fail(error, formatMessage(Messages.verification_error_content));

  async function prove(typed = ''): Promise<Proof | undefined> {
    const { verificationId = '', code } = report.current ?? {};
    try {
      return { firebase_token: await phoneVerification.confirm(verificationId, code || typed) };
    } catch (error) {
      const reason = isWrongCode(error) ? undefined : explainAuthError(error);
      fail(error, reason || formatMessage(Messages.wrong_verification_code));
    }
  }

  async function onReport(next: PhoneReport) {
    if (next.state === 'error') return failToSend(next.error?.nativeErrorMessage);
    if (next.state === 'timeout') return;
    report.current = next;
    const proof = next.state === 'verified' && (await prove());
    if (proof) onProved(proof);
  }

  function sendCode({ dialCode, phoneNumber }: NewShop) {
    stop.current();
    try {
      const number = `+${dialCode}${toNationalNumber(phoneNumber)}`;
      stop.current = phoneVerification.verify(number, report => void onReport(report));
    } catch (error) {
      failToSend(error);
    }
  }

  return { prove, sendCode };
}
