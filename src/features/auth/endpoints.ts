import type { PagedList } from '@/services/rest/restClient';
import type { Id, SignInFields, SignInReply } from '@/state';
import type { LoginDevice, Security } from './security/records';

declare module '@/services/rest/endpoints' {
  interface Endpoints {
    /** Looks an account up, checks its password or code, and signs it in: `stage` says which. */
    'POST auth/signin-v2': { body: SignInFields; reply: SignInReply };
    'POST auth/signup-v2': { body: SignInFields; reply: SignInReply };
    /** With an account at another provider. */
    'POST auth/signin/social': { body: SignInFields; reply: SignInReply };
    'POST auth/signup/social': { body: SignInFields; reply: SignInReply };
    'POST auth/signin/azure': { body: SignInFields; reply: SignInReply };
    'POST auth/signup/azure': { body: SignInFields; reply: SignInReply };
    /** Sends a code to a phone or a mailbox, and checks it. */
    'POST auth/verification': { body: SignInFields; reply: SignInReply };
    'POST auth/forgot-password': {
      body: SignInFields;
      reply: { readonly reset_password_link?: string };
    };
    /** Takes what a sign-in has answered. */
    'POST auth/send-verification-email': { body: SignInReply; reply: SignInReply };
    'POST auth/send-reset-password-email': { body: { email: string }; reply: SignInReply };
    'POST auth/logout': { body: { forget_lock_screen_password: number } };

    'GET auth/security-center': { reply: Security };
    'POST auth/set-password': { body: { type: string; password: string; old_password?: string } };
    /** For tests: a phone number or an e-mail address counts as not verified again. */
    'GET test/remove-verify': { query: { shop_id?: Id; provider: 'phone' | 'email' } };
    /** A page of the devices or, for the security centre, the first few. */
    'GET employee/get-employee-login-device': {
      query: { type?: 'security_center' };
      reply: Partial<PagedList<LoginDevice>> & {
        readonly device?: readonly LoginDevice[];
        readonly load_more?: boolean;
      };
    };
    'POST employee/delete-web-timekeeper': { body: { id: Id } };
  }
}
