import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/schedule';
import { readFrom } from '@/records/readFrom';
import { formatShiftTime } from '@/services/dates/shiftTimes';
import { behindSpinner } from '@/services/notices/overlays';
import type { EmployeeShift, Id } from '@/state';
import { writeNamedDay } from './namedDay';

async function findClockIn(id: Id) {
  const { formatMessage } = getIntl();
  try {
    const shift = await behindSpinner(readFrom('shift/detail-employee-shift', { id })());
    if (!shift?.checkin_time) return;
    return formatMessage(Common.clocked_in_at, { time: formatShiftTime(shift.checkin_time, shift) });
  } catch {
    return formatMessage(Common.clock_in_unknown);
  }
}

/** Whether to take somebody off a shift. They may have come since it was shown, and lose that time. */
export async function readTakeOffQuestion({ id, working_day = '' }: EmployeeShift, employee = '') {
  const name = `${employee} (${writeNamedDay(working_day)})`;
  return {
    question: getIntl().formatMessage(Messages.ask_to_reject_shift_content, { name }),
    note: await findClockIn(id),
  };
}
