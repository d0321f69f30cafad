import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { DateRangeBar } from '@/ui/calendar/DateRangeBar';
import type { Day, Period } from '@/ui/calendar/period';

interface Props {
  readonly initial: Period;
  readonly maxDate?: Day;
  readonly onChange: (period: Period) => void;
}

/** Below the title, which it would leave no room on narrow phones. */
export const PeriodRow = ({ initial: [from, to], maxDate, onChange }: Props) => (
  <View style={styles.row}>
    <DateRangeBar
      notShowCalendarIcon
      initialFromDate={from}
      initialToDate={to}
      maxDate={maxDate}
      onSelectDateRange={(...chosen) => onChange(chosen)}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: theme.space.page, paddingBottom: theme.space.label },
});
