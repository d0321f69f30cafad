import type { Member } from './company';
import { HttpError } from './reply';
import type { MemberCall, Routes } from './route';

/** The workplace of whoever makes the call. */
export function shopOf({ company, member }: MemberCall) {
  const shop = company.shops.find(({ id }) => id === member.shop_id);
  if (!shop) throw new HttpError(404);
  return shop;
}

const RIGHTS = [
  'AdvanceSalaryButton',
  'RegisterShiftButton',
  'AttendanceButton',
  'WorkScheduleButton',
  'KPIButton',
  'PayslipButton',
  'RewardsButton',
];
const RIGHTS_OF_LEADERS = [
  'ManagerRequestsButton',
  'ManagerTimeoffButton',
  'WhoIsWorkingButton',
  'who_is_working',
  'ReportButton',
  'allow_change_clockinout',
  'AccountMenuManagementSetting',
  'AccountToolCompany',
  'AccountToolEmployee',
  'AccountToolShift',
  'AccountToolWorkSchedule',
  'AccountToolArrangeShift',
  'AccountToolEditWork',
  'AccountToolWebAdmin',
  'AccountCompanyRegion',
  'AccountCompanyBranch',
  'AccountCompanyPosition',
  'AccountCompanyDeparment',
  'AccountCompanyWifiConnection',
  'AccountCompanyWifi',
  'AccountCompanyLocation',
  'AccountCompanyQRcode',
  'AccountCompanyWanIP',
];

export function menuOf({ client_role }: Member) {
  const leads = client_role !== 'EMPLOYEE';
  const rights = leads ? [...RIGHTS, ...RIGHTS_OF_LEADERS] : RIGHTS;
  return {
    tabs: { WORK_TASK: 1, ...(leads && { TAB_EMPLOYEES: 1 }), TAB_CALENDAR: 1 },
    keys: Object.fromEntries(rights.map(right => [right, 1])),
    is_salary_advance_enabled: 1,
  };
}

export const shopRoutes: Routes = {
  'GET menu/list-mobile': ({ member }) => menuOf(member),

  'GET shop/detail': call => {
    const { regions, branches, departments, positions, onboardingSteps, ...shop } = shopOf(call);
    return {
      ...shop,
      dateFormat: 'DD/MM/YYYY',
      timeFormat: '24hour',
      need_field_update: [],
      need_verify_phone: 0,
      need_verify_email: 0,
      setup_steps: [],
      surveys: [],
      show_app_review: 0,
      clock_setting: { is_clock_offline: 1 },
    };
  },

  'POST shop/deactive': () => {},

  'GET shop/onboarding-steps': call => shopOf(call).onboardingSteps,

  'POST shop/update-tutorial': call => {
    const step = shopOf(call).onboardingSteps[Number(call.body.step)];
    if (step) step.is_done = 1;
  },
};
