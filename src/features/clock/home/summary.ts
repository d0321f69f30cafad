import { findClockIn, findClockOut, zoneOfStatus } from '@/effects/clock/clockTimes';
import type { MessageCatalog } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/home';
import { writeDate } from '@/services/dates';
import { formatShiftTime, toShiftDay } from '@/services/dates/shiftTimes';
import type { ClockStatus, EmployeeShift, ShiftChoice } from '@/state';

/** What people want to see at a glance: whether they have clocked, and in which shift. */
export interface Summary {
  /** Whether the user is at work, or has been today. */
  readonly hasClocked: boolean;
  readonly title: string;
  readonly choice?: ShiftChoice;
  /** Shown instead of a shift, or below it. */
  readonly note?: string;
}

/** The open shift in the chooser's form. The service doesn't say if it began yesterday. */
function toChoice(shift: EmployeeShift, today: string): ShiftChoice {
  const { id, start_time, end_time, timezone } = shift;
  if (id === 'on_call') return { shift: { id, name: shift.name } };
  if (!start_time || !end_time) return { shift };
  const last = toShiftDay(end_time, timezone);
  return { shift, is_yesterday: last === today && toShiftDay(start_time, timezone) < last };
}

/** Who forgot to clock out must not take yesterday's clock-in for today's. */
export const addDay = (time: string, day: string, today: string) =>
  day === today ? time : `${time} ${writeDate(day)}`;

function summariseOpenShift(status: ClockStatus, today: string, { formatMessage }: MessageCatalog): Summary {
  const { current_employee_shift: shift } = status;
  const since = findClockIn(status);
  const timezone = zoneOfStatus(status);
  const time = since && addDay(formatShiftTime(since, { timezone }), toShiftDay(since, timezone), today);
  return {
    hasClocked: true,
    title: time ? formatMessage(Common.clocked_in_at, { time }) : formatMessage(Messages.clocked_in_now),
    choice: shift && toChoice(shift, today),
  };
}

/** When the user left, if that was today. */
function findLeaving(status: ClockStatus, today: string) {
  const time = findClockOut(status);
  const timezone = zoneOfStatus(status);
  return time && toShiftDay(time, timezone) === today ? formatShiftTime(time, { timezone }) : undefined;
}

/** Shifts that the service only recommends aren't the user's own. */
function summariseNextShift(status: ClockStatus, today: string, { formatMessage }: MessageCatalog): Summary {
  const [choice, ...others] = (!status.is_recommended && status.employee_shifts) || [];
  const time = findLeaving(status, today);
  const title = time
    ? formatMessage(Messages.clocked_out_at, { time })
    : formatMessage(Messages.not_clocked_in);
  const n = others.length;
  const more = n ? formatMessage(Messages.more_shifts, { n }) : undefined;
  const none = time ? undefined : formatMessage(Messages.no_shift_now);
  return { hasClocked: !!time, title, choice, note: choice ? more : none };
}

export function summarise(status: ClockStatus, today: string, intl: MessageCatalog) {
  if (status.clock_type === 'clock_in') return summariseNextShift(status, today, intl);
  return status.clock_type === 'clock_out' ? summariseOpenShift(status, today, intl) : undefined;
}
