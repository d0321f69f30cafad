import { forLeaders, readId, type ScreenTable } from '@/services/navigation/screenTable';
import { PrivilegeKeys } from '@/services/session/privilegeKeys';
import type { Unit } from '@/state';
import type { OpenShift } from './records';

/** The branch that a notification names. */
function readUnit(given: unknown): Unit | undefined {
  const { id, name } = (given ?? {}) as Readonly<Partial<Record<keyof Unit, unknown>>>;
  return Number(id) ? { id: Number(id), name: String(name ?? '') } : undefined;
}

/** Leaders manage the shift, unless they are asked to register. All others can only do that. */
function readOpenShift({ data, is_register }: Readonly<Record<string, unknown>>) {
  const shift = Object(data) as OpenShift;
  if (!readId({ ...shift }) || typeof shift.working_day !== 'string') return;
  return { data: shift, is_register: is_register || !forLeaders() ? 1 : undefined };
}

const weeklySchedule = {
  load: () => import('./weekly/WeeklySchedule'),
  read: ({ selectedBranch }: Readonly<Record<string, unknown>>) => ({
    selectedBranch: readUnit(selectedBranch),
  }),
  right: PrivilegeKeys.ARRANGE_SHIFT_BUTTON,
};

export const screens = {
  SHIFT_MANAGEMENT: weeklySchedule,
  TAB_SHIFT_MANAGEMENT: weeklySchedule,
  TAB_LIST_SHIFT: { load: () => import('./schedule/ShiftDefinitions'), read: forLeaders },
  ADD_SHIFT: () => import('./schedule/ShiftForm'),
  ADD_BREAK_TIME: () => import('./schedule/BreakTimes'),

  TAB_REGISTER_SHIFT: {
    load: () => import('./mine/ShiftRegistration'),
    read: () => ({ initTab: 1 }),
    right: PrivilegeKeys.REGISTER_SHIFT_BUTTON,
  },
  REGISTER_OPEN_SHIFT: {
    load: () => import('./mine/OpenShiftRegistration'),
    read: () => ({}),
    right: PrivilegeKeys.REGISTER_SHIFT_BUTTON,
  },
  DETAIL_OPEN_SHIFT: { load: () => import('./OpenShiftDetail'), read: readOpenShift },
  TIME_SHEET: { load: () => import('./timesheet/TimeSheet'), read: forLeaders },
  CREATE_EMPLOYEE_SHIFT: () => import('./creation/ShiftCreation'),
  TAB_CALENDAR: { load: () => import('./calendar/CompanyCalendar'), read: () => ({}) },
  PUBLISH_SHIFT: () => import('./schedule/PublishShifts'),
  EMPLOYEES_DAY_SHIFT_LIST: { load: () => import('./mine/DayShifts'), read: () => ({}) },
  SHIFT_NOTIFICATION_SETTING: { load: () => import('./reminders/ReminderSettings'), read: () => ({}) },
} satisfies ScreenTable;
