import { formatWithShopFormats } from '@/services/dates';
import { toShiftClock, zoneOfRecord } from '@/services/dates/shiftTimes';
import type { ClockStatus } from '@/state';

// What a manager has entered stands in the shift only.

/** When the user came to the shift that is open. */
export const findClockIn = ({ current_employee_shift: shift, timekeeper_log: log }: ClockStatus) =>
  shift?.checkin_time || (log?.clock_type === 'clock_in' ? log.time : undefined);

/** When they left the last one. */
export const findClockOut = ({ timekeeper_log: log }: ClockStatus) =>
  log?.employee_shift?.checkout_time || (log?.clock_type === 'clock_out' ? log.time : undefined);

/** The time zone of the place where the user is at work, or was last. */
export const zoneOfStatus = ({ current_employee_shift: shift, timekeeper_log: log }: ClockStatus) =>
  shift?.timezone || (log && zoneOfRecord(log));

/** With its day, by the clocks of that place. */
export const writeTime = (time: string, status: ClockStatus) =>
  formatWithShopFormats(toShiftClock(time, zoneOfStatus(status))).format('HH:mm DD/MM/YYYY');
