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
