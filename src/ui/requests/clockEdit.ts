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

/** A time that is picked belongs to the working day, until the box beside it is ticked. */
export const onWorkingDay = (time: string, { working_day = '' }: EmployeeShift) =>
  `${working_day.slice(0, 10)} ${time}:00`;

export const moveDay = (clock: string, days: number) =>
  dayjs.utc(clock).add(days, 'day').format('YYYY-MM-DD HH:mm:ss');

export const toServerClock = (clock: string, timezone?: string) =>
  toServerTime(dayjs.tz(clock, timezone || getServerTimezone()));
