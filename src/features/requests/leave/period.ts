import { formatWithShopFormats, writeDate } from '@/services/dates';
import { type Dayjs, dayjs } from '@/services/dates/dayjs';
import type { LeaveApplication } from '@/state';

const HOUR = 60;
const DAY = 24 * HOUR;

const at = (day: string, time: string) => dayjs.utc(`${day.slice(0, 10)} ${time}`);
const split = (minutes: number) => ({
  days: Math.floor(minutes / DAY),
  hours: Math.floor((minutes % DAY) / HOUR),
});

/** From when to when a leave lasts, and how long that is; undefined if a date is missing. */
export function describePeriod({ type, from_date, to_date, start_time, end_time }: LeaveApplication) {
  if (!from_date || !to_date) return;
  const days = { from: writeDate(from_date), to: writeDate(to_date) };
  if (Number(type) === 0) return { ...days, days: 1, hours: 0 };
  const [first, last] = [dayjs.utc(from_date), dayjs.utc(to_date)];
  if (Number(type) === 1 || !start_time || !end_time)
    return { ...days, ...split(last.diff(first, 'minute') + DAY) };
  const from = at(from_date, start_time);
  const end = at(from_date, end_time);
  // Within a night shift it ends on the next day.
  const to = end.isBefore(from) ? end.add(1, 'day') : end;
  const write = (time: Dayjs) => formatWithShopFormats(time).format('HH:mm DD/MM/YYYY');
  return { from: write(from), to: write(to), ...split(to.diff(from, 'minute')) };
}
