import { dayjs } from '@/services/dates/dayjs';
import type { EmployeeOvertime } from '@/state';
import { toDay } from '@/ui/calendar/period';

/** Wall-clock times: they are read and written as they stand. */
export interface OvertimeTimes {
  readonly day: string;
  readonly start: string;
  readonly end: string;
  /** How many days later it ends. An entry can only be made for one day, but those of requests may pass midnight. */
  readonly nights: number;
}

const dayOf = (time: string) => time.slice(0, 10);
const clockOf = (time: string) => time.slice(11, 16);

export function readTimes(entry: EmployeeOvertime | undefined, now = dayjs()): OvertimeTimes {
  if (!entry) return { day: toDay(now), start: now.format('HH:mm'), end: now.format('HH:mm'), nights: 0 };
  const { start_time, end_time } = entry;
  const nights = dayjs(dayOf(end_time)).diff(dayOf(start_time), 'day');
  return { day: dayOf(start_time), start: clockOf(start_time), end: clockOf(end_time), nights };
}

const hasSameClocks = (one: OvertimeTimes, other: OvertimeTimes) =>
  one.start === other.start && one.end === other.end;

/** A recorded night stays one on another day, as long as its clock times stay. */
export function changeTimes(times: OvertimeTimes, part: Partial<OvertimeTimes>, recorded: OvertimeTimes) {
  const changed = { ...times, ...part };
  return { ...changed, nights: hasSameClocks(changed, recorded) ? recorded.nights : 0 };
}

export const toPeriod = ({ day, start, end, nights }: OvertimeTimes) => ({
  start_time: `${day} ${start}`,
  end_time: `${toDay(dayjs(day).add(nights, 'day'))} ${end}`,
});

export function isOverlapping(one: OvertimeTimes, other: OvertimeTimes) {
  const [first, second] = [toPeriod(one), toPeriod(other)];
  return first.start_time < second.end_time && second.start_time < first.end_time;
}

/** Whole hours, or those that the service has worked out for the entry, as long as its times stay. */
export function countHours(times: OvertimeTimes, entry?: EmployeeOvertime) {
  const { start_time, end_time } = toPeriod(times);
  const whole = Math.max(0, dayjs.utc(end_time).diff(dayjs.utc(start_time), 'hour'));
  return (entry && hasSameClocks(times, readTimes(entry)) && entry.overtime_hour) || whole;
}
