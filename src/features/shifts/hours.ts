import { readServerTime } from '@/services/dates';
import { getLocalTimezone } from '@/services/dates/formats';
import { formatShiftHours } from '@/services/dates/shiftTimes';

interface Shift {
  readonly working_day?: string;
  readonly start_time?: string;
  readonly end_time?: string;
  readonly timezone?: string;
}

/** Old shifts have no zone of their own: they show on this device's clock. */
export const inOwnZone = <S extends Shift>(shift: S) => ({
  ...shift,
  timezone: shift.timezone || getLocalTimezone(),
});

/** "08:00 - 17:00" */
export const formatHours = (shift: Shift) => formatShiftHours(inOwnZone(shift));

/** How long the shift takes, in whole hours and the minutes beyond them. */
export function lengthOf({ start_time, end_time }: Shift) {
  if (!start_time || !end_time) return { hours: 0, minutes: 0 };
  const minutes = readServerTime(end_time).diff(readServerTime(start_time), 'minute');
  return { hours: Math.floor(minutes / 60), minutes: minutes % 60 };
}
