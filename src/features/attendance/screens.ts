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
};
