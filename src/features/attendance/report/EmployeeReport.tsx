import { IconInfoBubble } from '@/icons/signs';
import { Messages } from '@/messages/employeeReport';
import { dayjs } from '@/services/dates/dayjs';
import type { PropsOf } from '@/services/navigation';
import { theme } from '@/theme';
import { DateRangeBar } from '@/ui/calendar/DateRangeBar';
import { getToday, monthOf, periodAround } from '@/ui/calendar/period';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { useDaily } from '@/ui/useToday';
import { EmployeeCounters } from '../EmployeeCounters';
import { explainCounters } from './explainCounters';

/** What the service has counted for one employee. */
export default function EmployeeReport({ componentId, user, report = false }: PropsOf<'EMPLOYEE_REPORT'>) {
  const { formatMessage } = useIntl();
  const [period, setPeriod] = useDaily(() => (report ? monthOf(getToday()) : periodAround(dayjs(), 'month')));
  const info = {
    label: formatMessage(Messages.explanation),
    icon: <IconInfoBubble width={24} height={24} color={theme.colorSecondary} />,
    onPress: explainCounters,
  };
  return (
    <CardPage componentId={componentId} title={user?.name || formatMessage(Messages.report)} buttons={[info]}>
      {report && (
        <DateRangeBar period={period} onChoose={setPeriod} style={{ backgroundColor: theme.white }} />
      )}
      <EmployeeCounters period={period} user_id={user?.id} />
    </CardPage>
  );
}
