import { dayjs } from '@/services/dates/dayjs';
import type { EmployeeOvertime } from '@/state';
import { toDay } from '@/ui/calendar/period';

/** Wall-clock times: they are read and written as they stand. */
export interface OvertimeTimes {
  readonly day: string;
  readonly start: string;
  readonly end: string;
}

const dayOf = (time: string) => time.slice(0, 10);
const clockOf = (time: string) => time.slice(11, 16);

export function readTimes(entry: EmployeeOvertime | undefined, now = dayjs()): OvertimeTimes {
  if (!entry) return { day: toDay(now), start: now.format('HH:mm'), end: now.format('HH:mm') };
  return { day: dayOf(entry.start_time), start: clockOf(entry.start_time), end: clockOf(entry.end_time) };
}

/**
 * The period that is sent, and its whole hours. An entry can only be made for one day. Those that a request has made
 * may end on the next, which they still do after another day is chosen, as long as their times stay.
 */
export function toPeriod({ day, start, end }: OvertimeTimes, entry?: EmployeeOvertime) {
  const held = entry && readTimes(entry);
  const kept = held?.start === start && held.end === end ? entry : undefined;
  const nights = kept ? dayjs(dayOf(kept.end_time)).diff(dayOf(kept.start_time), 'day') : 0;
  const start_time = `${day} ${start}`;
  const end_time = `${toDay(dayjs(day).add(nights, 'day'))} ${end}`;
  const whole = Math.max(0, dayjs.utc(end_time).diff(dayjs.utc(start_time), 'hour'));
  return { start_time, end_time, hours: kept?.overtime_hour ?? whole };
}
