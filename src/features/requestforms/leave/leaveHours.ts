import { dayjs } from '@/services/dates/dayjs';
import type { EmployeeShift } from '@/state';

/** Of a day whose shift isn't known. */
export const HOURS_OF_DAY = 8;

/** How long a day with this shift is. */
export function hoursOf({ start_time, end_time, rest_hour = 0 }: EmployeeShift) {
  const minutes = dayjs.utc(end_time).diff(dayjs.utc(start_time), 'minute');
  return Math.round((minutes / 60) * 1000) / 1000 + Number(rest_hour);
}

/** "08:00" and 4 make "12:00". */
export const addHours = (time: string, hours: number) =>
  dayjs
    .utc(`2000-01-01 ${time}`)
    .add(Math.round(hours * 60), 'minute')
    .format('HH:mm');
