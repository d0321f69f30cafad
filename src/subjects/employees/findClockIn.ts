import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { readFrom } from '@/records/readFrom';
import { formatShiftTime } from '@/services/dates/shiftTimes';
import { behindSpinner } from '@/services/notices/overlays';
import type { Id } from '@/state';

/** For the question whether to take somebody off a shift: they may have come since it was shown, and lose that time. */
export async function findClockIn(id: Id) {
  const shift = await behindSpinner(readFrom('shift/detail-employee-shift', { id })()).catch(() => undefined);
  if (!shift?.checkin_time) return;
  return getIntl().formatMessage(Messages.clocked_in_at, {
    time: formatShiftTime(shift.checkin_time, shift),
  });
}
