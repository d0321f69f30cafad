import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/requests';
import { formatWithShopFormats } from '@/services/dates';
import { formatShiftHours } from '@/services/dates/shiftTimes';
import type { ClockTimes, EmployeeRequest } from '@/state';
import type { CardRows } from './RequestCard';

const momentOf = (day: string, time?: string, datetime?: string) =>
  time ? datetime || `${day} ${time}` : '';

/** From when to when somebody was clocked in, or wants to have been. */
export const formatClockTimes = (
  { checkin_time, checkin_datetime, checkout_time, checkout_datetime }: ClockTimes,
  shift: NonNullable<EmployeeRequest['employee_shift_obj']>,
) => {
  const { working_day = '' } = shift;
  return formatShiftHours(
    shift,
    momentOf(working_day, checkin_time, checkin_datetime),
    momentOf(working_day, checkout_time, checkout_datetime),
  );
};

export function correctionRows({ employee_shift_obj: shift, ...request }: EmployeeRequest): CardRows {
  if (!shift) return [];
  const day = formatWithShopFormats(shift.working_day).format('DD.MM.YYYY');
  return [
    [{ label: Common.shift, value: `${shift.name ?? ''} (${day} ${formatShiftHours(shift)})` }],
    [
      { label: Messages.old_clock_in_out_time, value: formatClockTimes(shift, shift) },
      { label: Messages.new_clock_in_out_time, value: formatClockTimes(request, shift), isMain: true },
    ],
  ];
}
