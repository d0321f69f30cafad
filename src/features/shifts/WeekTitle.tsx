import { Messages } from '@/messages/shifts';
import { type Dayjs, dayjs } from '@/services/dates/dayjs';
import type { Day } from '@/ui/calendar/period';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';

interface Props {
  readonly week: { readonly start_date: Day; readonly end_date: Day };
}

/** "10 - 16 Jun, 2024", "30 Jun - 6 Jul, 2025", or "29 Dec, 2025 - 4 Jan, 2026" */
export function WeekTitle({ week }: Props) {
  const { formatMessage } = useIntl();
  const [from, to] = [dayjs.utc(week.start_date), dayjs.utc(week.end_date)];
  const write = (end: Dayjs, day = end.format('D')) =>
    formatMessage(Messages.day_range_title, { day, month: end.format('MMM'), year: end.format('YYYY') });
  const start = from.isSame(to, 'year') ? from.format('D MMM') : write(from);
  return (
    <Text bold color="secondary">
      {from.isSame(to, 'month')
        ? write(to, `${from.format('D')} - ${to.format('D')}`)
        : `${start} - ${write(to)}`}
    </Text>
  );
}
