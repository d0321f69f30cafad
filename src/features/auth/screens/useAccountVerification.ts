/*
 * Verifies the contact details of a signed-in user's organization. The service is asked first, and
 * its reply decides whether it sends the code itself or leaves that to Firebase. A Firebase
 * failure leads back to the service, which then sends its own code. The same claim travels through
 * all these steps, and each successful path ends by setting `isVerified`.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { showSignInAlert } from '@/effects/signin/signInAlert';
import { phoneVerification } from '@/platform/signIn/phoneVerification';
import { useSubmit } from '@/records/useSubmit';
import { AuthType } from '@/services/constants';
import { back, gotoRoute } from '@/services/navigation';
import { showSpinner } from '@/services/notices/overlays';
import { postRequest, unAuthPostRequest } from '@/services/rest/restClient';
import { deviceFields } from '@/services/session/signInBody';
import { toNationalNumber } from '@/services/words/phoneNumber';
import { actions, type Organization, selectors } from '@/state';
import { withSpinner } from '../withSpinner';
import { type Claim, proveAccount } from './proveAccount';

type Channel = 'phone' | 'email';

/**
 * Phone and e-mail both go into the claim whichever channel is chosen; `provider` tells which one
 * is to be verified. The dial code is made a string because the later calls expect one.
 */
function claimOf({ email, phone = '', phone_code = '', shop_id }: Organization, provider: Channel) {
  const dialCode = String(phone_code);
  return { provider, email, phone: toNationalNumber(phone, dialCode), phone_code: dialCode, shop_id };
}

const VERIFICATION = 'auth/verification';

const requestCode = (claim: Claim) =>
  postRequest(VERIFICATION, {
    ...claim,
    type: 'signup',
    stage: 'validate',
    ...deviceFields(),
  });

/** If Firebase can't send a code, the service sends one of its own. */
const requestServiceCode = (claim: Claim, next: (otp_type?: string) => void) =>
  withSpinner(async () => {
    const body = { ...claim, type: 'signup', stage: 'resend-otp' };
    const { data } = await unAuthPostRequest(VERIFICATION, body);
    // Handed back to `withSpinner` as the next step instead of being called inside the request.
    return () => next(data?.otp_type);
  });

/** Sends a code to the account's own phone number or e-mail address, and opens the modal that asks for it. */
export function useAccountVerification(provider: Channel) {
  const { busy, submit } = useSubmit();
  const dispatch = useDispatch();
  const organization = useSelector(selectors.getUserOrganization);
  const [isVerified, setVerified] = useState(false);

  // The modal doesn't close itself when the code is accepted, so this has to go back before it
  // marks the account as verified.
  const handleCompleteVerify = () => {
    back();
    setVerified(true);
  };

  // Without an `otp_type` there is nothing to tell the modal who sent the code, so the user gets
  // an alert instead.
  function openModal(claim: Claim, otp_type?: string) {
    if (!otp_type) return showSignInAlert();
    gotoRoute('INPUT_OTP_MODAL', { ...claim, otp_type, isVerifyV2: true, handleCompleteVerify });
  }

  function askFirebase(claim: ReturnType<typeof claimOf>) {
    const callbackFail = () => void requestServiceCode(claim, otp_type => openModal(claim, otp_type));
    // Where Firebase can't be used, the service is asked for its own code at once, with no attempt
    // at Firebase.
    if (!phoneVerification.isAvailable()) return callbackFail();
    // Exchanges Firebase's token for a verified account. Unlike `handleCompleteVerify`, this path
    // doesn't go back, as it serves the case where no code was typed.
    const callback = (firebase_token: string) =>
      void proveAccount(claim, { provider: 'phone', firebase_token }, () => setVerified(true));
    showSpinner();
    dispatch(
      actions.fetchRequestFirebaseOtp({
        dialCode: claim.phone_code,
        phoneNumber: claim.phone,
        otpParams: { ...claim, otp_type: AuthType.AUTH_TYPE_FIREBASE },
        isVerifyV2: true,
        handleCompleteVerify,
        callbackFail,
        // Firebase has verified the number by itself here, so the code is left empty.
        callbackVerified: () => dispatch(actions.verifyFirebaseOtpV2({ otp: '', callback })),
      }),
    );
  }

  function verifyNow() {
    if (!organization) return;
    const claim = claimOf(organization, provider);
    // A reply with the Firebase type goes to `askFirebase`; another type, such as SMS, opens the
    // modal, and a reply without data ends in the alert of `openModal`.
    void submit(() => requestCode(claim), {
      onSent: ({ data }) =>
        data?.otp_type === AuthType.AUTH_TYPE_FIREBASE
          ? askFirebase(claim)
          : openModal(claim, data?.otp_type),
      isRepeatable: true,
    });
  }

  return { busy, isVerified, verifyNow };
}
