import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OpenShifts } from '@/messages/shifts';
import { dayjs } from '@/services/dates/dayjs';
import { weekOf } from '@/services/dates/weeks';
import type { PropsOf } from '@/services/navigation';
import { theme } from '@/theme';
import { DateRangeBar } from '@/ui/calendar/DateRangeBar';
import { type Period, toDay } from '@/ui/calendar/period';
import { useIntl } from '@/ui/intl';
import { ListPage } from '@/ui/pages/ListPage';
import { useToday } from '@/ui/useToday';
import { OpenShiftList } from './OpenShiftList';

export default function OpenShiftRegistration({ componentId }: PropsOf<'REGISTER_OPEN_SHIFT'>) {
  const { formatMessage } = useIntl();
  const today = useToday();
  const thisWeek = weekOf(today);
  const [[start_date, end_date], setPeriod] = useState<Period>([thisWeek.start_date, thisWeek.end_date]);
  return (
    <ListPage componentId={componentId} title={formatMessage(OpenShifts.open_shift_registration)}>
      <View style={styles.bar}>
        <DateRangeBar
          notShowCalendarIcon
          initialFromDate={thisWeek.start_date}
          initialToDate={thisWeek.end_date}
          minDate={today}
          maxDate={toDay(dayjs().add(1, 'year'))}
          onSelectDateRange={(from, to) => setPeriod([from, to])}
        />
      </View>
      <OpenShiftList key={`${start_date} ${end_date}`} start_date={start_date} end_date={end_date} />
    </ListPage>
  );
}

const styles = StyleSheet.create({ bar: { padding: theme.space.page } });
