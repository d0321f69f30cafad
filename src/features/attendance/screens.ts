import type { ScreenTable } from '@/services/navigation/screenTable';
import type { WorkDaysProps } from './props';

const readText = (value: unknown) => (typeof value === 'string' ? value : undefined);
const readDays = ({ date, registrationDate }: Readonly<Record<string, unknown>>): WorkDaysProps => ({
  date: readText(date),
  registrationDate: readText(registrationDate),
});
const workDays = { load: () => import('./workdays/WorkDays'), read: readDays };

export const screens: ScreenTable = {
  WORK_DAYS: workDays,
  TAB_WORK_DAYS: workDays,
  WORKDAY_DETAIL: () => import('./workdays/WorkDayDetail'),
  WORK_DAY_EDIT: () => import('./clockedit/ClockEditForm'),
  SHIFT_INFO: () => import('./workdays/ShiftInfo'),
  DETAIL_IN_OUT_HISTORY: () => import('./history/ClockRecordDetail'),
  HISTORY_CONFIRM_IN_OUT: () => import('./history/TimesheetConfirmations'),
  HISTORY_CONFIRM_PAYROLL: () => import('./history/PayrollConfirmations'),
  EMPLOYEE_REPORT: () => import('./report/EmployeeReport'),
  EMPLOYEE_REPORT_DETAIL: () => import('./report/EmployeeReportDetail'),
  LEAVE_DAY_LEFT: () => import('./LeaveDaysLeft'),
};
