import type { MessageCatalog } from '@/messages/catalogue';
import { Messages } from '@/messages/home';
import { formatShiftTime, toShiftDay } from '@/services/dates/shiftTimes';
import type { ClockStatus, EmployeeShift, ShiftChoice } from '@/state';

/** What people want to see at a glance: whether they are at work, and in which shift. */
export interface Summary {
  readonly isAtWork: boolean;
  readonly title: string;
  readonly choice?: ShiftChoice;
  /** Shown instead of a shift, or below it. */
  readonly note?: string;
}

/** The open shift in the chooser's form. The service doesn't say if it began yesterday. */
export function toChoice(shift: EmployeeShift, today: string): ShiftChoice {
  const { id, start_time, end_time, timezone } = shift;
  if (id === 'on_call') return { shift: { id, name: shift.name } };
  if (!start_time || !end_time) return { shift };
  const last = toShiftDay(end_time, timezone);
  return { shift, is_yesterday: last === today && toShiftDay(start_time, timezone) < last };
}

function summariseOpenShift(status: ClockStatus, today: string, { formatMessage }: MessageCatalog): Summary {
  const { current_employee_shift: shift, timekeeper_log: log } = status;
  const since = shift?.checkin_time || (log?.clock_type === 'clock_in' ? log.time : undefined);
  const time = since && formatShiftTime(since, { timezone: shift?.timezone });
  return {
    isAtWork: true,
    title: time ? formatMessage(Messages.clocked_in_at, { time }) : formatMessage(Messages.clocked_in_now),
    choice: shift && toChoice(shift, today),
  };
}

/** Shifts that the service only recommends aren't the user's own. */
function summariseNextShift(status: ClockStatus, { formatMessage }: MessageCatalog): Summary {
  const [choice, ...others] = (!status.is_recommended && status.employee_shifts) || [];
  const title = formatMessage(Messages.not_clocked_in);
  if (!choice) return { isAtWork: false, title, note: formatMessage(Messages.no_shift_now) };
  const n = others.length;
  return { isAtWork: false, title, choice, note: n ? formatMessage(Messages.more_shifts, { n }) : undefined };
}

export function summarise(status: ClockStatus, today: string, intl: MessageCatalog) {
  if (status.clock_type === 'clock_in') return summariseNextShift(status, intl);
  return status.clock_type === 'clock_out' ? summariseOpenShift(status, today, intl) : undefined;
}
