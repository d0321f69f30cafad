import type { AlertRequest } from './alert';
import { action } from './family';
import type { CurrentUser } from './records';
import type { SignInReply } from './signInRecords';

interface Phone {
  /** Digits without a "+". */
  readonly dialCode: string;
  readonly phoneNumber: string;
  readonly shop_username?: string;
}

type Fields = Readonly<Record<string, unknown>>;

interface CodeRequest extends Phone {
  readonly type?: 'resend-otp';
  readonly forceSmsLogin?: boolean;
  readonly isSwitchShop?: boolean;
  readonly noResendNextTime?: number;
}

interface CodeCheck extends Phone {
  readonly code?: string;
  readonly type?: string;
}

interface FirebaseCodeRequest extends Phone {
  readonly stage?: 'resend-otp';
  /** Props for the screen that asks for the code. */
  readonly otpParams?: Fields;
  /** The current screen has its own field for the code, so none needs to open. */
  readonly isNewSignIn?: boolean;
  readonly isVerifyV2?: boolean;
  readonly handleCompleteVerify?: (verified?: unknown) => void;
  readonly beforeGoToRouteAction?: () => void;
  readonly callbackFail?: () => void;
  /**
   * Called if the phone verifies the number without a typed code. By default, this signs the user in to the
   * number's first workplace.
   */
  readonly callbackVerified?: () => void;
}

interface FirebaseCodeCheck {
  readonly otp: string;
  readonly mode?: 'signup' | 'signin';
  readonly params?: Fields;
}

interface ProfileSave {
  readonly params: Pick<CurrentUser, 'name' | 'birthday' | 'sex'>;
  readonly callback?: () => void;
  readonly alertSuccess?: AlertRequest;
  /** Shown after too many saves. "[number]" in its content is replaced by the seconds to wait. */
  readonly alertConfig?: AlertRequest;
}

export const phoneRegistrationActions = {
  registerPhoneCodeRequest: action('REGISTER_PHONE_CODE_REQUEST', (payload: CodeRequest) => ({ payload })),
  activePhoneCodeResquest: action('ACTIVE_PHONE_CODE_REQUEST', (payload: CodeCheck) => ({ payload })),
  preRegisterPhoneCodeRequest: action('PRE_REGISTER_PHONE_CODE_REQUEST', (payload: CodeRequest) => ({
    payload,
  })),
  fetchRequestFirebaseOtp: action('FETCH_REQUEST_FIREBASE_OTP', (payload: FirebaseCodeRequest) => ({
    payload,
  })),
  verifyFirebaseOtp: action('VERIFY_FIREBASE_OTP', (payload: FirebaseCodeCheck) => ({ payload })),
  verifyFirebaseOtpV2: action(
    'VERIFY_FIREBASE_OTPV2',
    (payload: FirebaseCodeCheck & { readonly callback: (idToken: string) => void }) => ({ payload }),
  ),
  verifyFirebaseToken: action('VERIFY_FIREBASE_TOKEN', (payload: SignInReply) => ({ payload })),
  switchShop: action('SWITCH_SHOP', (payload: { readonly phone: string; readonly phoneCode: string }) => ({
    payload,
  })),
  /** The fields are sent to the service unchanged. */
  requestSignUp: action('REQUEST_SIGNUP', (payload: Fields) => ({ payload })),
  getApiToken: action('GET_API_TOKEN'),
  saveUserProfileResquest: action('SAVE_USER_PROFILE_REQUEST', (payload: ProfileSave) => ({ payload })),
  saveUserProfileSuccess: action('SAVE_USER_PROFILE_SUCCESS', (result: unknown) => ({ result })),
  saveUserProfileFailed: action('SAVE_USER_PROFILE_FAILED', (error: unknown) => ({ error })),
};
