import { type Dayjs, dayjs } from '@/services/dayjs';

/** A day as "YYYY-MM-DD": such texts sort as the days do. */
export type Day = string;
/** The first and the last day; a single day stands twice. */
export type Period = readonly [from: Day, to: Day];

export const toDay = (date: Dayjs): Day => date.format('YYYY-MM-DD');
export const getToday = () => toDay(dayjs());

/** The week or month that a day lies in, but nothing after the last one. Weeks begin on Sunday here, in every language. */
export function periodAround(today: Dayjs, unit: 'week' | 'month', lastDay = toDay(today)): Period {
  const from = unit === 'week' ? today.subtract(today.day(), 'day') : today.startOf('month');
  const to = toDay(from.add(1, unit).subtract(1, 'day'));
  return to > lastDay ? [toDay(from), lastDay] : [toDay(from), to];
}

/** Six weeks from the Sunday on or before the month's first day, so that all months are as high. */
export function toWeeks(month: Dayjs): Dayjs[][] {
  const first = month.startOf('month');
  const sunday = first.subtract(first.day(), 'day');
  const days = (start: number) => Array.from({ length: 7 }, (_, day) => sunday.add(start + day, 'day'));
  return [0, 7, 14, 21, 28, 35].map(days);
}
