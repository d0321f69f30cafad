import type { Id, Organization, Privileges } from './records';

/** One of the workplaces to which a phone number or an account belongs. */
export interface PreLoginShop {
  readonly id: Id;
  readonly name?: string;
  readonly shop_username?: string;
  /** The same as `shop_username`, in the list of workplaces by phone number. */
  readonly username?: string;
  readonly client_role?: string;
  readonly employee_name?: string;
  readonly phone?: string;
  readonly email?: string;
}

/** The `data` of every reply during sign-in. Each step fills in other fields. */
export interface SignInReply {
  /** Who sends the one-time code. The field has an older and a newer name. */
  readonly login_type?: string;
  readonly otp_type?: string;
  /** The one-time code itself, if the service returns it so that nobody has to type it. */
  readonly otp?: string | number;
  readonly message?: string;
  /** The user must choose one of these before going on. */
  readonly shops?: readonly PreLoginShop[];
  readonly shop?: { readonly id: Id; readonly name?: string };
  readonly user?: { readonly id: Id; readonly phone?: string; readonly email?: string };
  /** "password", "phone", "email" */
  readonly signin_methods?: readonly string[];
  readonly email_not_verified?: boolean | number;
  readonly email?: string;
  readonly phone?: string;
  readonly shop_username?: string;
  readonly fullname?: string;
  readonly name?: string;

  readonly api_token?: string;
  readonly refresh_token?: string;
  readonly token?: string;
  readonly organization?: Organization;
  readonly mobile_menu?: Privileges;
  readonly error_login?: boolean | number;
  readonly error_type?: string;
}

/** What the steps of signing in and signing up send. Each step sends other fields. */
export interface SignInFields {
  readonly provider?: string;
  readonly stage?: string;
  readonly type?: string;
  readonly email?: string;
  readonly phone?: string;
  readonly phone_code?: string;
  readonly fullname?: string;
  readonly user_id?: Id;
  readonly shop_id?: Id;
  readonly shop_username?: string;
  readonly password?: string;
  readonly otp?: string | number;
  /** Prove a phone number, or an account at another provider. */
  readonly firebase_token?: string;
  readonly access_token?: string;
  readonly referral_code?: string | null;
  readonly utm_source?: string;
  readonly device_id?: string;
  readonly appInfo?: { readonly package_name: string };
  readonly ignoreToken?: boolean;
  readonly is_mobile_menu?: number;
  readonly for_test_brute_force?: boolean;
  readonly is_special_verification?: Id;
  readonly is_no_otp_flow?: number;
  readonly is_no_user_creation?: number;
  readonly email_not_verified_200?: number;
}

/** What creating a workplace answers. */
export interface SignUpReply {
  /** The number belongs to these workplaces already. */
  readonly is_duplicate?: boolean;
  readonly shops?: readonly { readonly name?: string }[];
  /** How to verify the phone number; "normal" means that it needs no code. */
  readonly otp_type?: string;
  readonly hoxly_otp?: string | number;
  readonly api_token?: string;
  readonly token?: string;
  readonly refresh_token?: string;
}
