import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { type Edits, type Fields, settle } from '@/records/changeRecord';
import { formatShiftTime } from '@/services/dates/shiftTimes';
import type { EmployeeShift } from '@/state';
import { findShifts } from '@/subjects/shifts/findShifts';
import { type ClockEdit, toClockEdit } from './clockEdit';

/** For `changeRecord`. In a list, a question has to say whose time it is about. */
export function clockFields({ working_day }: EmployeeShift, name = ''): Fields<ClockEdit> {
  const { formatMessage } = getIntl();
  const write = (clock: string) => formatShiftTime(clock, { working_day });
  const label = (end: 'clock_in' | 'clock_out') =>
    [formatMessage(Messages[end]), name].filter(Boolean).join(', ');
  return { checkin: [label('clock_in'), write], checkout: [label('clock_out'), write] };
}

/** The clock times to ask for. A manager may have corrected them since the form opened. */
export async function settleClocks(shift: EmployeeShift, edits: Edits<ClockEdit>, toValues = toClockEdit) {
  const { timezone } = shift;
  const { values } = await settle({
    ...edits,
    fields: clockFields(shift),
    read: async () => (await findShifts([shift]))[0],
    toValues: now => toValues({ ...now, timezone }),
  });
  return values;
}
