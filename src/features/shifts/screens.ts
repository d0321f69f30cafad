import type { ScreenTable } from '@/services/navigation/screenTable';

export const screens: ScreenTable = {
  TAB_REGISTER_SHIFT: { load: () => import('./mine/ShiftRegistration'), read: () => ({ initTab: 1 }) },
  REGISTER_OPEN_SHIFT: { load: () => import('./mine/OpenShiftRegistration'), read: () => ({}) },
  DETAIL_OPEN_SHIFT: () => import('./OpenShiftDetail'),
  PUBLISH_SHIFT: () => import('./schedule/PublishShifts'),
  EMPLOYEES_DAY_SHIFT_LIST: { load: () => import('./mine/DayShifts'), read: () => ({}) },
  SHIFT_NOTIFICATION_SETTING: { load: () => import('./reminders/ReminderSettings'), read: () => ({}) },
};
