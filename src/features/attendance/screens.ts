/*
 * Ties each screen's name to the module that shows it, loaded only when its `load` is called.
 * Where there is a `read`, it turns unknown values into the props of the screen, and gives
 * undefined if a record that the screen cannot do without is missing. A `right` names the
 * privilege that goes with the screen. Entries that are a bare function have neither.
 */
import { forLeaders, readId, type ScreenTable } from '@/services/navigation/screenTable';
import { PrivilegeKeys } from '@/services/session/privilegeKeys';
import type { Employee, Id, TimekeeperLog, Unit, WorkDayShift } from '@/state';
import type { WorkDaysProps, WorkingShift, WorkingState, WorkScheduleItem } from './props';

/**
 * Numbers, null and objects become undefined; nothing is converted to text.
 */
const readText = (value: unknown) => (typeof value === 'string' ? value : undefined);
/**
 * Checks for an object with a readable id and no more. The other fields of `T` are taken on trust,
 * so a screen must still expect them to be missing. Null needs its own test because its `typeof`
 * is also "object".
 */
const isRecord = <T extends { readonly id: Id }>(value: unknown): value is T =>
  typeof value === 'object' && value !== null && readId({ ...value }) !== undefined;
/**
 * Neither date is required: without them the result is an object with two undefined values, not
 * undefined.
 */
const readDays = ({ date, registrationDate }: Readonly<Record<string, unknown>>): WorkDaysProps => ({
  date: readText(date),
  registrationDate: readText(registrationDate),
});
/**
 * For screens that take nothing: whatever is passed is ignored, and the result is an empty object.
 */
const alone = { read: () => ({}) };
/**
 * Two names share this one entry, so a change here reaches both.
 */
const workDays = { load: () => import('./workdays/WorkDays'), read: readDays };

export const screens = {
  WORK_DAYS: workDays,
  TAB_WORK_DAYS: workDays,
  WORKDAY_DETAIL: {
    load: () => import('./workdays/WorkDayDetail'),
    // An id alone is not enough: a shift without a `shift_id` is turned down as well.
    read: ({ shift }) => (isRecord<WorkDayShift>(shift) && shift.shift_id ? { shift } : undefined),
  },
  WORK_DAY_EDIT: () => import('./clockedit/ClockEditForm'),
  SHIFT_INFO: () => import('./workdays/ShiftInfo'),
  TAB_IN_OUT_HISTORY: {
    load: () => import('./history/TimeTracking'),
    ...alone,
    right: PrivilegeKeys.ATTENDANCE_BUTTON,
  },
  FILTER_IN_OUT: {
    load: () => import('./history/ClockHistoryFilter'),
    // Each choice is checked by itself. An unreadable branch is dropped while the department and
    // the user remain.
    read: ({ selectedBranch, selectedDepartment, selectedUser }) => ({
      selectedBranch: isRecord<Unit>(selectedBranch) ? selectedBranch : undefined,
      selectedDepartment: isRecord<Unit>(selectedDepartment) ? selectedDepartment : undefined,
      selectedUser: isRecord<Employee>(selectedUser) ? selectedUser : undefined,
    }),
  },
  DETAIL_IN_OUT_HISTORY: {
    load: () => import('./history/ClockRecordDetail'),
    // A record without a time is turned down even if it has an id.
    read: ({ data }) => (isRecord<TimekeeperLog>(data) && data.time ? { data } : undefined),
  },
  HISTORY_CONFIRM_IN_OUT: {
    load: () => import('./history/TimesheetConfirmations'),
    ...alone,
    right: PrivilegeKeys.ATTENDANCE_BUTTON,
  },
  HISTORY_CONFIRM_PAYROLL: () => import('./history/PayrollConfirmations'),
  WORK_DAY: () => import('./helpclock/EmployeeMonth'),
  QUICK_EMPLOYEE_SHIFT_CHECK: {
    load: () => import('./helpclock/HelpClock'),
    ...alone,
    right: PrivilegeKeys.ACCOUNT_TOOL_ARRANGESHIFT,
  },
  ACTIVE_EMPLOYEE_LIST: {
    load: () => import('./whoisworking/WhoIsWorking'),
    // Any text passes here; `WhoIsWorking` decides whether it names one of its tabs.
    read: ({ tabKey }) => ({ tabKey: readText(tabKey) }),
    right: PrivilegeKeys.WHO_IS_WORKING_BUTTON,
  },
  ACTIVE_EMPLOYEE_MAP: {
    load: () => import('./whoisworking/WorkingMap'),
    ...alone,
    right: PrivilegeKeys.WHO_IS_WORKING_BUTTON,
  },
  ACTIVITY_EMPLOYEE_MAP: {
    load: () => import('./whoisworking/ShiftPath'),
    // The shift is required, since the screen reads its id at once. A missing `showEmployee`
    // becomes false.
    read: ({ shift, showEmployee }) =>
      isRecord<WorkingShift>(shift) ? { shift, showEmployee: Boolean(showEmployee) } : undefined,
    right: PrivilegeKeys.WHO_IS_WORKING_BUTTON,
  },
  FILTER_WHO_IS_WORKING: {
    load: () => import('./whoisworking/WorkingStateFilter'),
    read: ({ selectedItem }) => ({
      selectedItem: isRecord<WorkingState>(selectedItem) ? selectedItem : undefined,
    }),
  },
  EMPLOYEE_REPORT: {
    load: () => import('./report/EmployeeReport'),
    ...alone,
    right: PrivilegeKeys.REPORT_BUTTON,
  },
  EMPLOYEE_REPORT_DETAIL: () => import('./report/EmployeeReportDetail'),
  WORK_SCHEDULE_LIST: () => import('./schedule/WorkScheduleList'),
  DETAIL_WORK_SCHEDULE: {
    load: () => import('./schedule/WorkSchedule'),
    // The props as a whole are taken for the record and wrapped as `data`, unlike the entries that
    // pick out a named value.
    read: item => (isRecord<WorkScheduleItem>(item) ? { data: item } : undefined),
  },
  DETAIL_EMPLOYEE: {
    load: () => import('./EmployeeRecord'),
    // The role is asked at each reading, not once when the table is built. If it fails, its own
    // result is returned and the employee is not looked at.
    read: ({ employee }) => forLeaders() && (isRecord<Employee>(employee) ? { employee } : undefined),
  },
  LEAVE_DAY_LEFT: {
    load: () => import('./LeaveDaysLeft'),
    ...alone,
    right: PrivilegeKeys.ACCOUNT_MENU_TIME_OFF,
  },
} satisfies ScreenTable;
