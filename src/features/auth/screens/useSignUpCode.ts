/*
 * Handles the page on which a new user enters the code for a workplace. A typed code, a code
 * returned by a resend and a proof from Firebase all end in `register`, which works on the attempt
 * shared with the page before, so that only one of them creates the workplace. A resend goes
 * through its own `useSubmit`, and `follow` decides from the reply what happens next.
 */
import { useState } from 'react';
import { showSignInAlert } from '@/effects/signin/signInAlert';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/signIn';
import { useSubmit } from '@/records/useSubmit';
import { AuthType } from '@/services/constants';
import { showBriefMessage } from '@/services/notices';
import { eventTrack } from '@/services/reporting/analytics';
import type { SignUpReply } from '@/state';
import { useIntl } from '@/ui/intl';
import { codeLength } from '../codeLength';
import { useCountDown } from '../useCountDown';
import { type NewShop, postShop } from './newShop';
import { type StartedProof, useFirebaseProof } from './useFirebaseProof';
import { type Attempt, useRegistration } from './useRegistration';

export interface SignUpCodeProps extends NewShop, StartedProof {
  /** Who sent the code. */
  readonly login_type?: string;
  /** A code that is already known. */
  readonly verificationSignUpCode?: string;
  /** That of the page which has asked for the code. */
  readonly attempt?: Attempt;
}

/** Creates the workplace, with the code itself or with the token that Firebase returns for it. */
export function useSignUpCode(props: SignUpCodeProps, leave: () => void) {
  // What remains in `shop` is posted with each request, so fields meant only for this page have to
  // be taken out here.
  const { login_type, verificationSignUpCode = '', phoneAuthSnapshot, followPhone, attempt, ...shop } = props;
  const { formatMessage } = useIntl();
  // `leave` serves as `onUnclear`: the page closes when the service may have created the workplace
  // without telling.
  const registration = useRegistration(shop, attempt, leave);
  const { register } = registration;
  const request = useSubmit();
  const { left, round, restart } = useCountDown();
  const [code, onChangeCode] = useState(verificationSignUpCode);
  const [codeType, setCodeType] = useState(login_type);
  const firebase = useFirebaseProof({ phoneAuthSnapshot, followPhone }, proof => register(() => proof));

  function submit(entered: string) {
    // Checked first, so if both lengths are equal the code goes to the service and not to
    // Firebase.
    if (entered.length === codeLength()) return register(() => ({ hoxly_otp: entered }));
    // `prove` runs inside `register`, which skips it once the shared attempt is over.
    if (entered.length === codeLength(codeType)) return register(() => firebase.prove(entered));
    showSignInAlert({
      title: Common.verify_failed,
      content: formatMessage(Messages.need_enter_verify_code),
    });
  }

  async function sendByFirebase() {
    const report = await firebase.sendCode(shop);
    // No request for another code follows, since this point is only reached from a 'resend-otp'.
    if (report.state === 'error') firebase.tellUnsent(report);
  }

  function follow({ otp_type, hoxly_otp }: SignUpReply) {
    restart();
    setCodeType(otp_type);
    // A reply without a code empties the field, so digits of the previous code don't stay.
    onChangeCode(String(hoxly_otp ?? ''));
    if (otp_type === AuthType.AUTH_TYPE_FIREBASE) return sendByFirebase();
    // This type needs no code at all: the workplace is registered at once.
    if (otp_type === 'normal') return register(() => ({ is_auto_mobile: 1 }));
    if (hoxly_otp) return submit(String(hoxly_otp));
    showBriefMessage(formatMessage(Messages.resend_otp_message));
  }

  function resend() {
    eventTrack('Press SignUp ResendOTP');
    void request.submit(() => postShop(shop, { type: 'resend-otp' }), {
      onSent: ({ data }) => (data ? follow(data) : showSignInAlert()),
      isRepeatable: true,
    });
  }

  return {
    phoneNumber: shop.phoneNumber,
    length: codeLength(codeType),
    code,
    onChangeCode,
    submit,
    busy: registration.busy || request.busy,
    left,
    round,
    resend,
    onClose: leave,
  };
}
