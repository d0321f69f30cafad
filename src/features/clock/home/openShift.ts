import { readServerTime } from '@/services/dates';
import type { EmployeeShift, ShiftChoice } from '@/state';

/** The shift that a clock-out would close, as the chooser has shown it; the service doesn't say where midnight fell. */
export function toChoice(shift: EmployeeShift, today: string): ShiftChoice {
  const { start_time, end_time, timezone } = shift;
  if (!start_time || !end_time) return { shift };
  const [first = '', last = ''] = [start_time, end_time].map(time =>
    readServerTime(time, timezone).format('YYYY-MM-DD'),
  );
  const isOvernight = last > first;
  const isYesterday = isOvernight && last === today;
  return { shift, is_yesterday: isYesterday, is_end_next_day: isOvernight && !isYesterday };
}
