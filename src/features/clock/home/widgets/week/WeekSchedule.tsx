import { View } from 'react-native';
import { Messages } from '@/messages/homeWidgets';
import type { Load } from '@/records/useLoad';
import { enumerateDaysOfWeek } from '@/services/dates';
import { gotoRoute } from '@/services/navigation';
import { WeekStrip } from '@/ui/calendar/WeekStrip';
import { useIntl } from '@/ui/intl';
import { WidgetHeader } from '../WidgetHeader';
import type { Week } from './fetchWeek';

interface Props {
  readonly today: string;
  readonly load: Load<Week>;
}

/** The current week, with the statuses of its shifts. */
export function WeekSchedule({ today, load }: Props) {
  const { formatMessage } = useIntl();
  const title = formatMessage(Messages.work_calendar);
  const open = (date?: string) => gotoRoute('WORK_DAYS', { date, topBar: { borderless: true, title } });
  const { data } = load;
  const days = enumerateDaysOfWeek(today);
  const marks = Object.fromEntries(
    days.map(day => [day, data?.[day]?.flatMap(({ status }) => status ?? [])]),
  );
  return (
    <View>
      <WidgetHeader title={formatMessage(Messages.working_schedule)} onPress={() => open()} load={load} />
      <WeekStrip days={days} current={today} marks={marks} onPress={open} />
    </View>
  );
}
