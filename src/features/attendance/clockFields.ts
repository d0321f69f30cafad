import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import type { Fields } from '@/records/changeRecord';
import { formatShiftTime } from '@/services/dates/shiftTimes';
import type { EmployeeShift } from '@/state';
import type { ClockEdit } from '@/subjects/requests/clockEdit';

/** For `changeRecord`. In a list, a question has to say whose time it is about. */
export function clockFields({ working_day }: EmployeeShift, name = ''): Fields<ClockEdit> {
  const { formatMessage } = getIntl();
  const write = (clock: string) => formatShiftTime(clock, { working_day });
  const label = (end: 'clock_in' | 'clock_out') =>
    [formatMessage(Messages[end]), name].filter(Boolean).join(', ');
  return { checkin: [label('clock_in'), write], checkout: [label('clock_out'), write] };
}
