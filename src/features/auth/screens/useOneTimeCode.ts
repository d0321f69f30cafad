/*
 * Runs the screen where a one-time code is typed, checked and requested again. `codeType`
 * remembers who sent the latest code, and `submit` uses it to choose the matching check from
 * `useCodeCheck`. A resend goes to the service first, whose reply may hand the job to Firebase;
 * from then on codes are checked there.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Messages } from '@/messages/auth';
import { AuthType } from '@/services/constants';
import { announce } from '@/services/notices/announce';
import { hideSpinner } from '@/services/notices/overlays';
import { eventTrack } from '@/services/reporting/analytics';
import { unAuthPostRequest } from '@/services/rest/restClient';
import { sessionFields, signInMark } from '@/services/session/signInBody';
import { actions, type SignInReply, selectors } from '@/state';
import { useIntl } from '@/ui/intl';
import { useCountDown } from '../useCountDown';
import { withSpinner } from '../withSpinner';
import { type OneTimeCodeProps, useCodeCheck } from './useCodeCheck';

const { AUTH_TYPE_FIREBASE, AUTH_TYPE_SMS } = AuthType;

/**
 * The mode is looked at first, so a sign-up keeps its own path even if `isVerifyV2` is set.
 */
function getPath({ mode, isVerifyV2 }: OneTimeCodeProps) {
  if (mode === 'signup') return 'auth/signup/phone';
  return isVerifyV2 ? 'auth/verification' : 'auth/signin/phone';
}

/** Another code is requested with the same call as the first one. */
function useResendCall(props: OneTimeCodeProps) {
  const { isVerifyV2, provider, email, phone, phone_code, fullname, shop_username } = props;
  const shop_id = useSelector(selectors.getUserOrganization)?.shop_id;
  // A verification names the channel and the workplace, whereas a sign-in or sign-up sends session
  // and device-related marks along with the name.
  const purpose = isVerifyV2
    ? { provider, type: 'signup', email, shop_id }
    : { fullname, shop_username, ...sessionFields(), ...signInMark() };
  return () =>
    unAuthPostRequest(getPath(props), {
      ...purpose,
      phone,
      phone_code,
      stage: 'resend-otp',
      referral_code: props.referral_code || undefined,
    });
}

export function useOneTimeCode(props: OneTimeCodeProps) {
  const { otp_type = AUTH_TYPE_SMS, phone = '', phone_code = '', shop_username } = props;
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  const { left, round, restart } = useCountDown();
  // The prop is just the starting value: a code that first came by SMS may come from Firebase
  // after a resend.
  const [codeType, setCodeType] = useState(otp_type);
  const [code, onChangeCode] = useState('');
  const { checkOwn, checkFirebase } = useCodeCheck(props);
  const askAgain = useResendCall(props);
  useEffect(hideSpinner, []);

  function submit(entered: string) {
    if (!entered) return announce(formatMessage(Messages.invalid_verification_code));
    // A Firebase code can't be checked by the service's own call, so this has to come before
    // `checkOwn`.
    if (codeType === AUTH_TYPE_FIREBASE) return checkFirebase(entered);
    checkOwn(entered, codeType);
  }

  // Starts over for the new code: the countdown begins again and the typed digits go, because they
  // belonged to the previous code. Only the SMS type stays with the service; any other reply, even
  // one without a type, goes on to Firebase.
  function follow({ otp_type: next }: SignInReply) {
    restart();
    onChangeCode('');
    if (next === AUTH_TYPE_SMS) return setCodeType(next);
    setCodeType(AUTH_TYPE_FIREBASE);
    dispatch(
      actions.fetchRequestFirebaseOtp({
        dialCode: phone_code,
        phoneNumber: phone,
        shop_username,
        stage: 'resend-otp',
        // No code is needed once Firebase has verified the number by itself.
        callbackVerified: () => checkFirebase(''),
      }),
    );
  }

  function resend() {
    eventTrack('Press Resend OTP');
    // If the request throws, neither the success event nor `follow` is reached, so the typed code
    // and the countdown stay as they were.
    void withSpinner(async () => {
      const { data } = await askAgain();
      eventTrack('Press Resend OTP Success');
      return () => follow(data ?? {});
    });
  }

  return { codeType, code, onChangeCode, submit, left, round, resend };
}
