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
  const read = readFrom('shift/detail-employee-shift', { id });
  try {
    const shown = (await behindSpinner(read())) ?? { id };
    const time = shown.checkin_time && formatShiftTime(shown.checkin_time, shown);
    return {
      note: time && formatMessage(Common.clocked_in_at, { time }),
      seen: {
        shown,
        read,
        toValues: ({ checkin_time }: EmployeeShift) => checkin_time,
        refusal: Messages.clock_in_changed,
      },
    };
  } catch {
    return { note: formatMessage(Common.clock_in_unknown) };
  }
}

/** Whether to take somebody off a shift. They may have come since it was shown, and lose that time. */
export async function readTakeOffQuestion({ id, working_day = '' }: EmployeeShift, employee = '') {
  const name = `${employee} (${writeNamedDay(working_day)})`;
  return {
    question: getIntl().formatMessage(Messages.ask_to_reject_shift_content, { name }),
    ...(await findClockIn(id)),
  };
}
