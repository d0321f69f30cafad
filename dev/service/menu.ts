/*
 * Works out the tabs and menu entries of a member from role and workplace. Everybody gets the
 * first list of rights, and any role other than EMPLOYEE gets the second on top.
 */
import type { Member } from './company';

const RIGHTS = [
  'AdvanceSalaryButton',
  'RegisterShiftButton',
  'AttendanceButton',
  'WorkScheduleButton',
  'KPIButton',
  'PayslipButton',
  'RewardsButton',
  'allow_change_clockinout',
  'ManagerRequestsButton',
  'ManagerTimeoffButton',
];
const RIGHTS_OF_LEADERS = [
  'WhoIsWorkingButton',
  'who_is_working',
  'ReportButton',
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

export function menuOf({ client_role, shop_id }: Member) {
  const leads = client_role !== 'EMPLOYEE';
  const rights = leads ? [...RIGHTS, ...RIGHTS_OF_LEADERS] : RIGHTS;
  // What a member lacks is left out rather than set to 0. Spreading `false` adds no tab, and
  // `keys` holds just the rights given, such as { KPIButton: 1 }.
  return {
    tabs: { WORK_TASK: 1, ...(leads && { TAB_EMPLOYEES: 1 }), TAB_CALENDAR: 1 },
    keys: Object.fromEntries(rights.map(right => [right, 1])),
    is_salary_advance_enabled: shop_id === 1 ? 1 : 0,
    allow_change_clockinout: 1,
  };
}
