import { useState } from 'react';
import { IconInfoBubble } from '@/icons/signs';
import { Messages } from '@/messages/employeeReport';
import { dayjs } from '@/services/dates/dayjs';
import type { PropsOf } from '@/services/navigation';
import { theme } from '@/theme';
import { DateRangeBar } from '@/ui/calendar/DateRangeBar';
import { monthOf, type Period, periodAround } from '@/ui/calendar/period';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { useToday } from '@/ui/useToday';
import { EmployeeCounters } from '../EmployeeCounters';
import { explainCounters } from './explainCounters';

/** What the service has counted for one employee. */
export default function EmployeeReport({ componentId, user, report = false }: PropsOf<'EMPLOYEE_REPORT'>) {
  const { formatMessage } = useIntl();
  const today = useToday();
  const initial = report ? monthOf(today) : periodAround(dayjs(today), 'month');
  const [chosen, setPeriod] = useState<Period>();
  const info = {
    label: formatMessage(Messages.explanation),
    icon: <IconInfoBubble width={24} height={24} color={theme.colorSecondary} />,
    onPress: explainCounters,
  };
  return (
    <CardPage componentId={componentId} title={user?.name || formatMessage(Messages.report)} buttons={[info]}>
      {report && (
        <DateRangeBar
          notShowCalendarIcon
          initialFromDate={initial[0]}
          initialToDate={initial[1]}
          dateButtonStyle={{ backgroundColor: theme.white }}
          onSelectDateRange={(...days) => setPeriod(days)}
        />
      )}
      <EmployeeCounters period={chosen ?? initial} user_id={user?.id} />
    </CardPage>
  );
}
