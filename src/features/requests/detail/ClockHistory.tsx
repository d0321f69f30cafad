/*
 * Draws a card with one row per earlier change of the shift's clock times, all taken from the
 * request that is passed in. A row has the date of the change as its label and the two clock
 * times, written in the time zone of that change, joined by a slash.
 */
import { Messages } from '@/messages/common';
import { formatShiftTime } from '@/services/dates/shiftTimes';
import type { EmployeeRequest } from '@/state';
import { toDateAndTime } from '@/subjects/requests/values';
import { Card } from '@/ui/cards/Card';
import { Fact } from '@/ui/cards/Fact';
import { useIntl } from '@/ui/intl';
import { SectionTitle } from '@/ui/SectionTitle';

/** How the clock times of the shift have been changed before. */
export function ClockHistory({ request }: { readonly request: EmployeeRequest }) {
  // Stands above the early return because hooks must run in the same order on each render.
  const { formatMessage } = useIntl();
  const { history_checkinout: changes = [] } = request;
  // Without changes the whole card goes, so no title stands over an empty list.
  if (!changes.length) return null;
  return (
    <Card>
      <SectionTitle title={formatMessage(Messages.attendance)} />
      {changes.map(({ date, timezone, affter_checkin_time, affter_checkout_time }, at) => (
        <Fact
          key={at}
          label={toDateAndTime(date)}
          value={[affter_checkin_time, affter_checkout_time]
            .map(time => formatShiftTime(time, { timezone }))
            .join(' / ')}
        />
      ))}
    </Card>
  );
}
