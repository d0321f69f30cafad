import { useState } from 'react';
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
import { OpenShiftList } from './OpenShiftList';

function thisWeek(): Period {
  const { start_date, end_date } = weekOf(getToday());
  return [start_date, end_date];
}

export default function OpenShiftRegistration({ componentId }: PropsOf<'REGISTER_OPEN_SHIFT'>) {
  const { formatMessage } = useIntl();
  const [[start_date, end_date], setPeriod] = useState(thisWeek);
  return (
    <ListPage componentId={componentId} title={formatMessage(OpenShifts.open_shift_registration)}>
      <View style={styles.bar}>
        <DateRangeBar
          notShowCalendarIcon
          initialFromDate={start_date}
          initialToDate={end_date}
          minDate={getToday()}
          maxDate={toDay(dayjs().add(1, 'year'))}
          onSelectDateRange={(from, to) => setPeriod([from, to])}
        />
      </View>
      <OpenShiftList key={`${start_date} ${end_date}`} start_date={start_date} end_date={end_date} />
    </ListPage>
  );
}

const styles = StyleSheet.create({ bar: { padding: theme.space.page } });
