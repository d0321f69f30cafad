import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/requests';
import { writeDate } from '@/services/dates';
import { formatShiftHours, formatShiftTime, inBrackets, joinTimes } from '@/services/dates/shiftTimes';
import type { ClockTimes, EmployeeRequest } from '@/state';
import type { RequestFields } from './fields';
import type { Listed } from './listed';
import type { CardRows } from './RequestCard';

type Shift = EmployeeRequest['employee_shift_obj'];

const momentOf = (day?: string, time?: string, datetime?: string) =>
  time ? datetime || `${day} ${time}` : '';

/** When somebody has clocked in and out, or wants to have. `isMarked`: with "next day". */
export function listClockTimes(times: ClockTimes, shift: Shift, isMarked = true) {
  const { timezone, working_day } = shift ?? {};
  const write = (time?: string, datetime?: string) =>
    formatShiftTime(momentOf(working_day, time, datetime), {
      timezone,
      working_day: isMarked ? working_day : undefined,
    });
  return [
    write(times.checkin_time, times.checkin_datetime),
    write(times.checkout_time, times.checkout_datetime),
  ] as const;
}

export const formatClockTimes = (...shown: Parameters<typeof listClockTimes>) =>
  joinTimes(...listClockTimes(...shown));

/** By what one correction of the same shift is told from another. */
export const listedCorrection: Listed<RequestFields['employee-shift']> = {
  employee_shift_id: ({ employee_shift_obj }) => employee_shift_obj?.id,
  checkin_time: ({ checkin_datetime }) => checkin_datetime,
  checkout_time: ({ checkout_datetime }) => checkout_datetime,
  reason: true,
};

export function correctionRows({ employee_shift_obj: shift, ...request }: EmployeeRequest): CardRows {
  if (!shift) return [];
  const day = writeDate(shift.working_day);
  return [
    [{ label: Common.shift, value: shift.name, detail: inBrackets(`${day} ${formatShiftHours(shift)}`) }],
    [
      { label: Messages.old_clock_in_out_time, value: formatClockTimes(shift, shift) },
      { label: Messages.new_clock_in_out_time, value: formatClockTimes(request, shift), isMain: true },
    ],
  ];
}
