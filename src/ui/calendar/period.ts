import { type Dayjs, dayjs } from '@/services/dates/dayjs';

/** A day as "YYYY-MM-DD", so that days can be compared as texts. */
export type Day = string;
/** The first and the last day, which are the same for a single day. */
export type Period = readonly [from: Day, to: Day];

export const toDay = (date: Dayjs): Day => date.format('YYYY-MM-DD');
export const getToday = () => toDay(dayjs());
export const monthOf = (day: Day): Period => [
  toDay(dayjs(day).startOf('month')),
  toDay(dayjs(day).endOf('month')),
];
/** Shifts are planned into the next month. */
export const getLastPlannedDay = () => toDay(dayjs().add(30, 'day').endOf('month'));

/** The week or month around a day, cut off after `lastDay`. Weeks start on Sunday in every language. */
export function periodAround(today: Dayjs, unit: 'week' | 'month', lastDay = toDay(today)): Period {
  const from = unit === 'week' ? today.subtract(today.day(), 'day') : today.startOf('month');
  const to = toDay(from.add(1, unit).subtract(1, 'day'));
  return to > lastDay ? [toDay(from), lastDay] : [toDay(from), to];
}

/** Always six weeks, from the Sunday on or before the 1st, so that all months are equally tall. */
export function toWeeks(month: Dayjs): Dayjs[][] {
  const first = month.startOf('month');
  const sunday = first.subtract(first.day(), 'day');
  const days = (start: number) => Array.from({ length: 7 }, (_, day) => sunday.add(start + day, 'day'));
  return [0, 7, 14, 21, 28, 35].map(days);
}
