import { isTomorow } from '@/services/dates';
import { dayjs } from '@/services/dates/dayjs';
import { formatShiftHours, formatShiftTime, toShiftClock } from '@/services/dates/shiftTimes';
import type { ShiftTask, WorkDayShift } from '@/state';

/** From when to when a shift counts: as clocked or, before that and for shifts that nobody has taken, as planned. */
function countedTimes({ is_open_shift_row, ...shift }: WorkDayShift) {
  const planned = [shift.start_time, shift.end_time] as const;
  if (is_open_shift_row) return planned;
  return [shift.checkin_time || planned[0], shift.checkout_time || planned[1]] as const;
}

export const formatCountedHours = (shift: WorkDayShift) => formatShiftHours(shift, ...countedTimes(shift));

/** The times of a task are marked like those of its shift. */
export function formatTaskHours(task: ShiftTask, shift: WorkDayShift) {
  const { timezone, working_day } = shift;
  const [start, end] = countedTimes(shift);
  const write = (hours: number, minutes: number, counted?: string) => {
    const time = dayjs.utc(working_day).add(hours, 'hour').add(minutes, 'minute');
    const mark = counted && isTomorow(toShiftClock(counted, timezone), working_day);
    return `${formatShiftTime(time.format('YYYY-MM-DD HH:mm:ss'), { timezone })} ${mark ?? ''}`.trimEnd();
  };
  return `${write(task.start_hour, task.start_min, start)} - ${write(task.end_hour, task.end_min, end)}`;
}
