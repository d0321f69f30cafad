import { Messages } from '@/messages/shifts';
import { dayjs } from '@/services/dates/dayjs';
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
  const whole = formatMessage(Messages.day_with_year_format);
  const short = from.isSame(to, 'month') ? 'D' : formatMessage(Messages.day_format);
  return (
    <Text bold color="secondary">
      {from.format(from.isSame(to, 'year') ? short : whole)} - {to.format(whole)}
    </Text>
  );
}
