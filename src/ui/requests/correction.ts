import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/requests';
import { formatWithShopFormats } from '@/services/dates';
import { formatShiftHours } from '@/services/dates/shiftTimes';
import type { ClockTimes, EmployeeRequest } from '@/state';
import type { CardRows } from './RequestCard';

type Shift = EmployeeRequest['employee_shift_obj'];

const momentOf = (day?: string, time?: string, datetime?: string) =>
  time ? datetime || `${day} ${time}` : '';

/** From when to when somebody was clocked in, or wants to have been. `isMarked`: with "next day". */
export function formatClockTimes(times: ClockTimes, shift: Shift, isMarked = true) {
  const day = shift?.working_day;
  return formatShiftHours(
    { timezone: shift?.timezone, working_day: isMarked ? day : undefined },
    momentOf(day, times.checkin_time, times.checkin_datetime),
    momentOf(day, times.checkout_time, times.checkout_datetime),
  );
}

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
