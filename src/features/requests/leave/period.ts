import { formatWithShopFormats } from '@/services/dates';
import { dayjs } from '@/services/dates/dayjs';
import type { LeaveApplication } from '@/state';
import { toDate } from '@/ui/requests/values';

const HOUR = 60;
const DAY = 24 * HOUR;

const at = (day?: string, time?: string) => `${day?.slice(0, 10)} ${time}`;
const split = (minutes: number) => ({
  days: Math.floor(minutes / DAY),
  hours: Math.floor((minutes % DAY) / HOUR),
});

/** From when to when a leave lasts, and how long that is; undefined if a date is missing. */
export function describePeriod({ type, from_date, to_date, start_time, end_time }: LeaveApplication) {
  if (!from_date || !to_date) return;
  const days = { from: toDate(from_date), to: toDate(to_date) };
  if (Number(type) === 0) return { ...days, days: 1, hours: 0 };
  const [first, last] = [dayjs.utc(from_date), dayjs.utc(to_date)];
  if (Number(type) === 1) return { ...days, ...split(last.diff(first, 'minute') + DAY) };
  const [from, to] = [at(from_date, start_time), at(from_date, end_time)];
  const write = (time: string) => formatWithShopFormats(time).format('HH:mm DD/MM/YYYY');
  return { from: write(from), to: write(to), ...split(dayjs.utc(to).diff(dayjs.utc(from), 'minute')) };
}
