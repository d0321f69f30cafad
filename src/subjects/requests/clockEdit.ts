import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/workDays';
import { toServerTime } from '@/services/dates';
import { dayjs } from '@/services/dates/dayjs';
import { getServerTimezone } from '@/services/dates/formats';
import { toShiftClock } from '@/services/dates/shiftTimes';
import type { EmployeeShift } from '@/state';
import { toDay } from '@/ui/calendar/period';

/** Clock times while they are edited, as clocks at the shift show them: "YYYY-MM-DD HH:mm:ss". Empty: none. */
export interface ClockEdit {
  readonly checkin: string;
  readonly checkout: string;
}

const toClocks = ({ timezone }: EmployeeShift, ...times: readonly (string | undefined)[]): ClockEdit => {
  const [checkin = '', checkout = ''] = times.map(time => (time ? toShiftClock(time, timezone) : ''));
  return { checkin, checkout };
};

export const toClockEdit = (shift: EmployeeShift) => toClocks(shift, shift.checkin_time, shift.checkout_time);
export const toPlannedClocks = (shift: EmployeeShift) => toClocks(shift, shift.start_time, shift.end_time);

/** The day that is so many days after the working day. */
export const dayAfter = ({ working_day }: EmployeeShift, days: number) =>
  toDay(dayjs.utc(working_day).add(days, 'day'));

/**
 * Of these clocks the one that is nearest to any of the known times, such as the evening before for a shift that
 * starts at midnight. Without a known time: the first.
 */
export function nearest(clocks: readonly string[], known: readonly string[]) {
  const distance = (clock: string) =>
    Math.min(...known.flatMap(time => (time ? Math.abs(dayjs.utc(clock).diff(dayjs.utc(time))) : [])));
  return clocks.reduce((best, clock) => (distance(clock) < distance(best) ? clock : best));
}

/** For `useChecks`: what is wrong with the times. */
export const checkClocks = ({ checkin, checkout }: ClockEdit) => ({
  checkin: !checkin,
  checkout: !checkout || (checkin >= checkout && getIntl().formatMessage(Messages.clock_out_not_after)),
});

export const toServerClock = (clock: string, timezone?: string) =>
  clock && toServerTime(dayjs.tz(clock, timezone || getServerTimezone()));
