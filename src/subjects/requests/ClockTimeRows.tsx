import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/workDays';
import type { EmployeeShift } from '@/state';
import { ClockTimeRow } from './ClockTimeRow';
import { type ClockEdit, toPlannedClocks } from './clockEdit';

interface Props {
  readonly shift: EmployeeShift;
  readonly clocks: ClockEdit;
  readonly errors: Readonly<Partial<Record<keyof ClockEdit, string>>>;
  readonly onChange: (part: Partial<ClockEdit>) => void;
}

const nextDay = { days: 1, label: Messages.start_on_next_day };
const dayBefore = { days: -1, label: Messages.start_on_previous_day };
const clockOutDays = [{ days: 1, label: Messages.end_on_next_day }];

/** Whoever comes early to a shift that starts before this time may clock in on the evening before. */
const MORNING = '06:00';

/** When somebody has clocked into a shift and out of it, to be corrected. */
export function ClockTimeRows({ shift, clocks, errors, onChange }: Props) {
  const planned = toPlannedClocks(shift);
  const startsAtNight = planned.checkin !== '' && planned.checkin < `${shift.working_day} ${MORNING}`;
  return (
    <>
      <ClockTimeRow
        label={Common.edited_clock_in_time}
        otherDays={startsAtNight ? [dayBefore, nextDay] : [nextDay]}
        shift={shift}
        planned={planned.checkin}
        clock={clocks.checkin}
        error={errors.checkin}
        onChange={checkin => onChange({ checkin })}
      />
      <ClockTimeRow
        label={Common.edited_clock_out_time}
        otherDays={clockOutDays}
        shift={shift}
        planned={planned.checkout}
        clock={clocks.checkout}
        error={errors.checkout}
        onChange={checkout => onChange({ checkout })}
      />
    </>
  );
}
