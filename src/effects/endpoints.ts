import type { FormFile } from '@/platform/files/form';
import type {
  ClockStatus,
  CurrentUser,
  Id,
  OnboardingStep,
  Organization,
  OrganizationSetting,
  PreLoginShop,
  Privileges,
  SignInFields,
  SignInReply,
} from '@/state';
import type { ClockFields } from './clock/form';
import type { ClockRefusal } from './clock/refusal';
import type { ClockReply } from './clock/send';
import type { StoreVersion } from './start/versionCheck';

declare module '@/services/rest/endpoints' {
  interface Endpoints {
    'POST auth/validate-pre-login': {
      body: SignInFields & { is_special_login?: number };
      reply: SignInReply;
    };
    'POST auth/login': {
      body: SignInFields & { login_type?: string; platform?: string };
      reply: SignInReply;
    };
    'POST auth/signin/phone': { body: SignInFields; reply: SignInReply };
    'POST auth/signup/phone': { body: SignInFields; reply: SignInReply };
    'GET shop/list-shop-by-phone-number': {
      query: { phone: string };
      reply: { readonly items?: readonly PreLoginShop[] };
    };

    'GET auth/organization': { reply: Organization };
    'GET menu/list-mobile': { reply: Privileges };
    'GET shop/onboarding-steps': { reply: readonly OnboardingStep[] };
    'POST meta/check-version': {
      body: {
        user_id?: string;
        platform: string;
        code: string;
        package_name: string;
        appInfo: { package_name: string };
      };
      reply: StoreVersion;
    };

    'POST /api/user/update': { body: CurrentUser; reply: { readonly name?: string } };
    'POST employee/update-avatar': {
      body: { userId: Id; avatar: FormFile; [side: `resize[${number}]`]: number };
    };
    'POST employee/update-setting': {
      body: OrganizationSetting;
      reply: Partial<Pick<Organization, 'organization_id' | 'setting'>>;
    };

    'GET shift/status-clock-in-out-shift': {
      query: {
        timekeeper_device: 'mobile';
        is_show_button?: number;
        timekeeper_log_id?: Id;
        isInitial?: boolean;
      };
      reply: ClockStatus;
    };
    /** Clocks in or out, whichever comes next. */
    'POST shift/clock-in-out-shift': { body: ClockFields; reply: ClockReply };
    /** The same for an event that has waited on the device. */
    'POST shift/clock-in-out-shift-offline': {
      body: ClockFields & { time: string };
      reply: ClockRefusal & { readonly id?: Id };
    };
    /** The same for one given shift. Answers with the records of the shift, or with the refusal. */
    'POST shift/check-in-shift': { body: ClockFields; reply: ClockRefusal | readonly object[] };
    'POST shift/check-out-shift': { body: ClockFields; reply: ClockRefusal | readonly object[] };
    'POST shift/auto-clock-out-on-next-day': { body: { last_timekeeper_log_id: Id } };
    'POST employee/employee-tracker-v3': {
      body: {
        points: object;
        shift: { id?: Id; start_time?: string; end_time?: string };
      };
    };
  }
}
