import { Messages } from '@/messages/shifts';
import { dayjs } from '@/services/dates/dayjs';
import type { Day } from '@/ui/calendar/period';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';

interface Props {
  readonly week: { readonly start_date: Day; readonly end_date: Day };
}

/** "10 - 16 Jun, 2024", or "29 - 4 Dec - Jan, 2025 - 2026" */
export function WeekTitle({ week }: Props) {
  const { formatMessage } = useIntl();
  const ends = [dayjs.utc(week.start_date), dayjs.utc(week.end_date)];
  const join = (pattern: string) => [...new Set(ends.map(day => day.format(pattern)))].join(' - ');
  return (
    <Text bold color="secondary">
      {formatMessage(Messages.day_range_title, { day: join('D'), month: join('MMM'), year: join('YYYY') })}
    </Text>
  );
}
