import { toServerTime } from '@/services/dates';
import { dayjs } from '@/services/dates/dayjs';
import { getServerTimezone } from '@/services/dates/formats';
import { toShiftClock } from '@/services/dates/shiftTimes';
import type { EmployeeShift } from '@/state';

/** Clock times while they are edited, as clocks at the shift show them: "YYYY-MM-DD HH:mm:ss". Empty: none. */
export interface ClockEdit {
  readonly checkin: string;
  readonly checkout: string;
}

export const toClockEdit = ({ checkin_time, checkout_time, timezone }: EmployeeShift): ClockEdit => ({
  checkin: checkin_time ? toShiftClock(checkin_time, timezone) : '',
  checkout: checkout_time ? toShiftClock(checkout_time, timezone) : '',
});

export const isOnNextDay = (clock: string, { working_day = '' }: EmployeeShift) =>
  clock.slice(0, 10) > working_day.slice(0, 10);

/** Another time stays on the day that the clock had. A first one belongs to the working day. */
export const withTime = (clock: string, time: string, { working_day = '' }: EmployeeShift) =>
  `${(clock || working_day).slice(0, 10)} ${time}:00`;

export const moveDay = (clock: string, days: number) =>
  dayjs.utc(clock).add(days, 'day').format('YYYY-MM-DD HH:mm:ss');

export const toServerClock = (clock: string, timezone?: string) =>
  toServerTime(dayjs.tz(clock, timezone || getServerTimezone()));
