import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { readFrom } from '@/records/readFrom';
import { formatShiftTime } from '@/services/dates/shiftTimes';
import { behindSpinner } from '@/services/notices/overlays';
import type { Id } from '@/state';

/** For the question whether to take somebody off a shift: they may have come since it was shown, and lose that time. */
export async function findClockIn(id: Id) {
  const { formatMessage } = getIntl();
  try {
    const shift = await behindSpinner(readFrom('shift/detail-employee-shift', { id })());
    if (!shift?.checkin_time) return;
    return formatMessage(Messages.clocked_in_at, { time: formatShiftTime(shift.checkin_time, shift) });
  } catch {
    return formatMessage(Messages.clock_in_unknown);
  }
}
