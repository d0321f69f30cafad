import { useDispatch, useSelector } from 'react-redux';
import { deviceFields, signInMark } from '@/services/session/signInBody';
import { actions, selectors } from '@/state';
import { type Claim, proveAccount } from './proveAccount';

type Step = (params: Readonly<Record<string, unknown>>, provider: 'phone') => void;

export interface OneTimeCodeProps extends Omit<Claim, 'shop_id'> {
  readonly mode?: string;
  readonly fullname?: string;
  readonly shop_username?: string;
  readonly referral_code?: string | null;
  /** Who sent the code. */
  readonly otp_type?: string;
  /** A sign-up that found an existing account continues as a sign-in. */
  readonly force_signin?: boolean;
  /** A signed-in user is verifying their phone number or e-mail address. */
  readonly isVerifyV2?: boolean;
  readonly onSignIn?: Step;
  readonly onSignUp?: Step;
  /** Has to close the modal, like every callback that continues with the code. */
  readonly handleCompleteVerify?: () => void;
}

/** Who checks a code depends on who sent it and on what the user is doing. */
export function useCodeCheck(props: OneTimeCodeProps) {
  const { mode, force_signin, isVerifyV2, onSignIn, onSignUp, handleCompleteVerify } = props;
  const { phone, phone_code, email, provider, fullname, shop_username, referral_code = null } = props;
  const dispatch = useDispatch();
  const shop_id = useSelector(selectors.getUserOrganization)?.shop_id;

  const claim = { provider, phone, phone_code, email, shop_id };
  const signUp = { fullname, phone, phone_code, stage: 'signup', is_no_user_creation: 1, referral_code };
  const signIn = { phone, phone_code, shop_username, stage: 'signin' };
  const isSignUp = mode === 'signup' && !force_signin;

  return {
    checkOwn(otp: string, otp_type: string) {
      if (isSignUp) return onSignUp?.({ ...signUp, otp, otp_type }, 'phone');
      if (!isVerifyV2) return onSignIn?.({ ...signIn, otp, otp_type }, 'phone');
      void proveAccount(claim, { ...deviceFields(), otp }, handleCompleteVerify);
    },

    checkFirebase(otp: string) {
      const device = { ...deviceFields(), ...signInMark() };
      if (isSignUp)
        return dispatch(actions.verifyFirebaseOtp({ otp, mode: 'signup', params: { ...signUp, ...device } }));
      if (!shop_id) {
        const params = { fullname, ...signIn, ...device };
        return dispatch(actions.verifyFirebaseOtp({ otp, mode: 'signin', params }));
      }
      const callback = (firebase_token: string) =>
        void proveAccount(claim, { provider: 'phone', firebase_token }, handleCompleteVerify);
      dispatch(actions.verifyFirebaseOtpV2({ otp, callback }));
    },
  };
}
