import { forLeaders, type ScreenTable } from '@/services/navigation/screenTable';
import { PrivilegeKeys } from '@/services/session/privilegeKeys';
import type { Unit } from '@/state';

/** The branch that a notification names. */
function readUnit(given: unknown): Unit | undefined {
  const { id, name } = (given ?? {}) as Readonly<Partial<Record<keyof Unit, unknown>>>;
  return Number(id) ? { id: Number(id), name: String(name ?? '') } : undefined;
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
  DETAIL_OPEN_SHIFT: () => import('./OpenShiftDetail'),
  TIME_SHEET: { load: () => import('./timesheet/TimeSheet'), read: forLeaders },
  CREATE_EMPLOYEE_SHIFT: () => import('./creation/ShiftCreation'),
  TAB_CALENDAR: { load: () => import('./calendar/CompanyCalendar'), read: () => ({}) },
  PUBLISH_SHIFT: () => import('./schedule/PublishShifts'),
  EMPLOYEES_DAY_SHIFT_LIST: { load: () => import('./mine/DayShifts'), read: () => ({}) },
  SHIFT_NOTIFICATION_SETTING: { load: () => import('./reminders/ReminderSettings'), read: () => ({}) },
} satisfies ScreenTable;
