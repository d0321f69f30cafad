import { useEffect, useEffectEvent, useRef } from 'react';
import { explainReport, isWrongCode } from '@/effects/signin/phoneCode';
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
type Listener = (report: PhoneReport) => void;

/** What another screen has begun: Firebase's last report, and the way to hear the next ones. */
export interface StartedProof {
  readonly phoneAuthSnapshot?: PhoneReport;
  readonly followPhone?: (listener: Listener) => () => void;
}

/** Verifies a phone number with Firebase, which may also do so by itself while the screen is open. */
export function useFirebaseProof(
  { phoneAuthSnapshot, followPhone }: StartedProof,
  onProved: (proof: Proof) => void,
) {
  const { formatMessage } = useIntl();
  const last = useRef(phoneAuthSnapshot);
  const stop = useRef(() => {});
  const follower = useRef<Listener>(undefined);

  const fail = (error: unknown, content: string, note?: string) => {
    notify(error);
    showSignInAlert({ title: Common.verify_failed, content, note });
  };

  async function prove(typed = ''): Promise<Proof | undefined> {
    const { verificationId = '', code } = last.current ?? {};
    try {
      return { firebase_token: await phoneVerification.confirm(verificationId, code || typed) };
    } catch (error) {
      const reason = isWrongCode(error) ? undefined : explainAuthError(error);
      fail(error, reason || formatMessage(Messages.wrong_verification_code));
    }
  }

  async function read(report: PhoneReport) {
    if (report.state === 'sent' || report.state === 'verified') last.current = report;
    const proof = report.state === 'verified' && (await prove());
    if (proof) onProved(proof);
  }

  const onReport = useEffectEvent(read);
  useEffect(() => followPhone?.(report => void onReport(report)), [followPhone]);
  useEffect(() => () => stop.current(), []);

  /** Resolves to Firebase's first report: a code is on its way, or why there is none. */
  function sendCode({ dialCode, phoneNumber }: NewShop) {
    stop.current();
    last.current = undefined;
    follower.current = undefined;
    return new Promise<PhoneReport>(resolve => {
      const listener = (report: PhoneReport) => {
        if (follower.current) return follower.current(report);
        void read(report);
        resolve(report);
      };
      try {
        const end = phoneVerification.verify(`+${dialCode}${toNationalNumber(phoneNumber)}`, listener);
        stop.current = () => {
          end();
          // Whoever still waits for the first report.
          resolve({ state: 'timeout', verificationId: '' });
        };
      } catch (error) {
        resolve({ state: 'error', verificationId: '', error: { nativeErrorMessage: String(error) } });
      }
    });
  }

  /** Shows why there is no code. */
  function tellUnsent(report: PhoneReport) {
    const note = explainReport(report) ?? report.error?.nativeErrorMessage;
    fail(note, formatMessage(Messages.verification_error_content), note);
  }

  /** Lets the next screen hear what Firebase reports from now on, in place of this one. */
  function handOver(listener: Listener) {
    follower.current = listener;
    return () => stop.current();
  }

  return { prove, sendCode, tellUnsent, handOver };
}
