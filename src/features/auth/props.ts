import type { Id } from '@/state';
import type { LoginDevice } from './security/records';

interface LockPinProps {
  /** The first step; `turn_off` asks for the PIN, and then turns the lock off. */
  readonly type?: 'old_password' | 'new_password' | 'turn_off';
}

interface AccountOptimizationProps {
  readonly score: number;
  readonly itemOptimize?: string;
  /** What the account already has: "email", "phone", "password". */
  readonly items: readonly string[];
}

export interface ForgottenPasswordProps {
  readonly provider: 'phone' | 'email';
  /** Who has sent the code. */
  readonly otp_type?: string;
  readonly phone_code?: string;
  /** The code itself, if the service has returned it. */
  readonly otp?: string | number;
  /** Where the code went. */
  readonly contact?: string;
  readonly user: {
    readonly id?: Id;
    readonly _id?: string;
    readonly username?: string;
    readonly phone?: string;
    readonly email?: string;
  };
  readonly shop?: { readonly id?: Id; readonly name?: string };
  /** Creates the first password of a signed-in account. */
  readonly isSetPassword?: boolean;
}

declare module '@/records/stored' {
  interface Records {
    loginDevice: LoginDevice;
    /** The password, or the lock of this device. */
    protection: { readonly id?: Id };
  }
}

declare module '@/services/navigation' {
  interface ScreenProps {
    INPUT_PHONE: object;
    SIGNUP: object;
    SIGNUP_WITH_OPTIONS: object;
    ACCOUNT_SECURITY_CENTER: object;
    LOCK_SCREEN: object;
    LOCK_SCREEN_MODAL_PASSWORD: LockPinProps;
    LOGIN_METHOD: object;
    CHANGE_PASSWORD: object;
    MODAL_SET_PASSWORD: object;
    MODAL_CHANGE_PASSWORD: object;
    DEVICE_BONUS: object;
    ACCOUNT_OPTIMIZATION: AccountOptimizationProps;
    NEW_FORGOT_PASSWORD: ForgottenPasswordProps;
  }
}
