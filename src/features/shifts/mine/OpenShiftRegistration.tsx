import { StyleSheet, View } from 'react-native';
import { OpenShifts } from '@/messages/shifts';
import { dayjs } from '@/services/dates/dayjs';
import { weekOf } from '@/services/dates/weeks';
import type { PropsOf } from '@/services/navigation';
import { theme } from '@/theme';
import { DateRangeBar } from '@/ui/calendar/DateRangeBar';
import { getToday, type Period, toDay } from '@/ui/calendar/period';
import { useIntl } from '@/ui/intl';
import { ListPage } from '@/ui/pages/ListPage';
import { useDaily, useToday } from '@/ui/useToday';
import { OpenShiftList } from './OpenShiftList';

function getThisWeek(): Period {
  const { start_date, end_date } = weekOf(getToday());
  return [start_date, end_date];
}

export default function OpenShiftRegistration({ componentId }: PropsOf<'REGISTER_OPEN_SHIFT'>) {
  const { formatMessage } = useIntl();
  const [period, setPeriod] = useDaily(getThisWeek);
  const [start_date, end_date] = period;
  return (
    <ListPage componentId={componentId} title={formatMessage(OpenShifts.open_shift_registration)}>
      <View style={styles.bar}>
        <DateRangeBar
          period={period}
          minDate={useToday()}
          maxDate={toDay(dayjs().add(1, 'year'))}
          onChoose={setPeriod}
        />
      </View>
      <OpenShiftList key={`${start_date} ${end_date}`} start_date={start_date} end_date={end_date} />
    </ListPage>
  );
}

const styles = StyleSheet.create({ bar: { padding: theme.space.page } });
