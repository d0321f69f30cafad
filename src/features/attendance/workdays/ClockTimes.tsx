/*
 * Shows the clock-in and clock-out of a shift as two moments in one card, with a pill in the
 * heading once the shift is approved. It loads nothing and works from the shift alone.
 */
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/workDays';
import type { WorkDayShift } from '@/state';
import { Card } from '@/ui/cards/Card';
import { StatusPill } from '@/ui/cards/StatusPill';
import { useIntl } from '@/ui/intl';
import { Section } from '@/ui/Section';
import { ShiftMoment } from '../ShiftMoment';

/** When the employee has clocked in and out, and whether these times have been confirmed. */
export function ClockTimes({ shift }: { readonly shift: WorkDayShift }) {
  const { formatMessage } = useIntl();
  const { checkin_time, checkout_time, approved } = shift;
  // Both moments are drawn even when their time is undefined, so a shift without a clock-out still
  // has its second row. The whole shift goes along with each time, and `isClocked` marks these as
  // recorded times, unlike the planned ones in the shift's facts.
  return (
    <Section
      title={formatMessage(Messages.clock_info)}
      right={approved ? <StatusPill label={formatMessage(Common.confirmed)} tone="info" /> : null}
    >
      <Card>
        <ShiftMoment
          isClocked
          label={formatMessage(Messages.clock_in_at)}
          time={checkin_time}
          shift={shift}
        />
        <ShiftMoment
          isClocked
          label={formatMessage(Messages.clock_out_at)}
          time={checkout_time}
          shift={shift}
        />
      </Card>
    </Section>
  );
}
