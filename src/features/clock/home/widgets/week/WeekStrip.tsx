import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/homeWidgets';
import { isRegistered } from '@/platform/navigation';
import { dayjs } from '@/services/dates/dayjs';
import { gotoRoute } from '@/services/navigation';
import { theme } from '@/theme';
import { useIntl } from '@/ui/intl';
import type { Load } from '@/ui/useLoad';
import { WidgetHeader } from '../WidgetHeader';
import { DayCell } from './DayCell';
import type { Week } from './fetchWeek';

interface Props {
  readonly today: string;
  readonly load: Load<Week>;
}

/** The current week. Each day has a dot for every status among its shifts. */
export function WeekStrip({ today, load }: Props) {
  const { formatMessage } = useIntl();
  const title = formatMessage(Messages.work_calendar);
  const open = (date?: string) => gotoRoute('WORK_DAYS', { date, topBar: { borderless: true, title } });
  const canOpen = isRegistered('WORK_DAYS');
  const first = dayjs.utc(today).startOf('week');
  return (
    <View>
      <WidgetHeader
        title={formatMessage(Messages.working_schedule)}
        onPress={canOpen ? () => open() : undefined}
        load={load}
      />
      <View style={styles.days}>
        {Array.from({ length: 7 }, (_, at) => {
          const day = first.add(at, 'day');
          const date = day.format('YYYY-MM-DD');
          return (
            <DayCell
              key={date}
              day={day}
              isToday={date === today}
              shifts={load.data?.[date]}
              onPress={canOpen ? () => open(date) : undefined}
            />
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ days: { flexDirection: 'row', gap: theme.space.tight } });
