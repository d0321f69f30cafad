import { useState } from 'react';
import { showSignInAlert } from '@/effects/signin/signInAlert';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/signIn';
import type { PhoneReport } from '@/platform/signIn/phoneVerification.types';
import { AuthType } from '@/services/constants';
import { showBriefMessage } from '@/services/notices';
import { eventTrack } from '@/services/reporting/analytics';
import { useIntl } from '@/ui/intl';
import { useSubmit } from '@/ui/useSubmit';
import { codeLength } from '../codeLength';
import { useCountDown } from '../useCountDown';
import { type NewShop, type NewShopReply, postShop } from './newShop';
import { useCongratulation } from './useCongratulation';
import { useFirebaseProof } from './useFirebaseProof';

export interface SignUpCodeProps extends NewShop {
  /** Who sent the code. */
  readonly login_type?: string;
  /** A code that is already known. */
  readonly verificationSignUpCode?: string;
  readonly phoneAuthSnapshot?: PhoneReport;
}

/** Creates the workplace, with the code itself or with the token that Firebase returns for it. */
export function useSignUpCode(props: SignUpCodeProps) {
  const { login_type, verificationSignUpCode = '', phoneAuthSnapshot, ...shop } = props;
  const { formatMessage } = useIntl();
  const registration = useSubmit();
  const request = useSubmit();
  const congratulate = useCongratulation();
  const { left, round, restart } = useCountDown();
  const [code, onChangeCode] = useState(verificationSignUpCode);
  const [codeType, setCodeType] = useState(login_type);

  /** Without a proof, the user has already been told why. */
  const register = (findProof: () => object | undefined | Promise<object | undefined>) =>
    registration.submit(
      async () => {
        const proof = await findProof();
        return proof && postShop(shop, { ...proof, sms_confirm: 1 });
      },
      { onSent: reply => reply && (reply.data ? congratulate(reply.data) : showSignInAlert()) },
    );

  const firebase = useFirebaseProof(phoneAuthSnapshot, proof => register(() => proof));

  function submit(entered: string) {
    if (entered.length === codeLength()) return register(() => ({ hoxly_otp: entered }));
    if (entered.length === codeLength(codeType)) return register(() => firebase.prove(entered));
    showSignInAlert({
      title: Common.verify_failed,
      content: formatMessage(Messages.need_enter_verify_code),
    });
  }

  function follow({ otp_type, hoxly_otp }: NewShopReply) {
    restart();
    setCodeType(otp_type);
    onChangeCode(String(hoxly_otp ?? ''));
    if (otp_type === AuthType.AUTH_TYPE_FIREBASE) return firebase.sendCode(shop);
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
  };
}
