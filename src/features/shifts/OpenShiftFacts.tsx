import { Messages as Common } from '@/messages/common';
import { Messages, OpenShifts } from '@/messages/shifts';
import { readServerTime, writeDate } from '@/services/dates';
import { formatShiftTime, nameOtherZone } from '@/services/dates/shiftTimes';
import { writeMinutes } from '@/services/dates/writeMinutes';
import { Card } from '@/ui/cards/Card';
import { Fact } from '@/ui/cards/Fact';
import { useIntl } from '@/ui/intl';
import { Section } from '@/ui/Section';
import type { OpenShift } from './records';

/** In minutes. */
const lengthOf = ({ start_time, end_time }: OpenShift) =>
  start_time && end_time ? readServerTime(end_time).diff(readServerTime(start_time), 'minute') : 0;

interface Props {
  readonly shift: OpenShift;
  /** Otherwise nobody knows how many have it by now. */
  readonly isCurrent: boolean;
}

export function OpenShiftFacts({ shift, isCurrent }: Props) {
  const intl = useIntl();
  const { formatMessage } = intl;
  const { start_time, end_time, timezone, working_day, registered_employees, total_employees } = shift;
  const facts = {
    shift_type: [OpenShifts.shift_type, formatMessage(Messages.open_shift)],
    date: [Common.date, writeDate(working_day)],
    shift_name: [Common.shift_name, shift.shift_name],
    start_time: [Common.start_time, formatShiftTime(start_time, shift)],
    end_time: [Common.end_time, formatShiftTime(end_time, shift)],
    timezone: [Common.timezone, nameOtherZone(timezone, start_time)],
    total: [OpenShifts.total_hours_of_shift, writeMinutes(lengthOf(shift), intl)],
    employees: [
      OpenShifts.number_of_employees,
      isCurrent && total_employees ? `${registered_employees || 0} / ${total_employees}` : undefined,
    ],
  } as const;
  return (
    <Section title={formatMessage(Common.shift_info)}>
      <Card>
        {Object.entries(facts).map(([key, [label, value]]) => (
          <Fact key={key} label={formatMessage(label)} value={value} />
        ))}
      </Card>
    </Section>
  );
}
