import { StyleSheet, View } from 'react-native';
import { writeDate } from '@/services/dates';
import { toShiftClock } from '@/services/dates/shiftTimes';
import type { EmployeeShift } from '@/state';
import { theme } from '@/theme';
import { Text } from '@/ui/Text';
import { ClockTime } from './ClockTime';

interface Props {
  readonly label: string;
  /** A time of the service; without one the row says that there is none. */
  readonly time?: string;
  readonly shift: EmployeeShift;
  /** Whether somebody has really come or gone then. */
  readonly isClocked?: boolean;
}

/** When a shift begins or ends. The times below each other form a column, with their days beside them. */
export const ShiftMoment = ({ label, time, shift, isClocked }: Props) => (
  <View accessible style={styles.row}>
    <Text look="note" style={styles.label}>
      {label}
    </Text>
    {time ? <Text look="note">{writeDate(toShiftClock(time, shift.timezone))}</Text> : null}
    {isClocked ? (
      <ClockTime look="section" color={time ? 'primary' : 'neutral40'} time={time} shift={shift} />
    ) : (
      <ClockTime look="note" color="secondary" time={time} shift={{ timezone: shift.timezone }} />
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline', gap: theme.space.card },
  label: { flex: 1 },
});
