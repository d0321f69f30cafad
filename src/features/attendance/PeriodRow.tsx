import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { DateRangeBar } from '@/ui/calendar/DateRangeBar';
import type { Day, Period } from '@/ui/calendar/period';

interface Props {
  readonly period: Period;
  readonly maxDate?: Day;
  readonly onChoose: (period: Period) => void;
}

/** Below the title, which it would leave no room on narrow phones. */
export const PeriodRow = (props: Props) => (
  <View style={styles.row}>
    <DateRangeBar {...props} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: theme.space.page, paddingBottom: theme.space.label },
});
