import { enumerateDaysOfWeek, type Time } from '.';
import { dayjs } from './dayjs';

/** The week of a day, from Monday to Sunday, as the service names it and as people read it. */
export function weekOf(day: Time) {
  const days = enumerateDaysOfWeek(day);
  const [start_date = '', , , , , , end_date = ''] = days;
  const monday = dayjs.utc(start_date);
  const week_of_year = monday.isoWeek();
  // Not the year to which the number belongs: the service takes the Monday's, also when that is the year before.
  const year = monday.year();
  return {
    days,
    start_date,
    end_date,
    week_of_year,
    year,
    key: `${week_of_year}-${year}`,
    label: `W${week_of_year}-${monday.isoWeekYear()}`,
  };
}

export type Week = ReturnType<typeof weekOf>;

/** The week of the day that comes so many days later. */
export const weekAfter = (day: string, days: number) => weekOf(dayjs.utc(day).add(days, 'day'));
