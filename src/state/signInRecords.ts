import type { Id, Organization, Privileges } from './records';

/** One of the workplaces that a phone number or an account belongs to. */
export interface PreLoginShop {
  readonly id: Id;
  readonly name?: string;
  readonly shop_username?: string;
  /** The same, from the list by phone number. */
  readonly username?: string;
  readonly client_role?: string;
  readonly employee_name?: string;
  readonly phone?: string;
  readonly email?: string;
}

/** The `data` of every reply on the way into a session; each step fills in its own fields. */
export interface SignInReply {
  /** Who sends the one-time code, under its older and its newer name. */
  readonly login_type?: string;
  readonly otp_type?: string;
  /** A code that the service hands out itself, to be sent back without anybody typing it. */
  readonly otp?: string | number;
  readonly message?: string;
  /** The person has to choose one first. */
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
