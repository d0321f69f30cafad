import { StyleSheet, View } from 'react-native';
import { formatWithShopFormats, isTomorow, writeDate } from '@/services/dates';
import { toShiftClock } from '@/services/dates/shiftTimes';
import type { EmployeeShift } from '@/state';
import { theme } from '@/theme';
import { Text } from '@/ui/Text';

interface Props {
  readonly label: string;
  /** A time of the service; without one the row says that there is none. */
  readonly time?: string;
  readonly shift: EmployeeShift;
  /** Whether somebody has really come or gone then. */
  readonly isClocked?: boolean;
}

/** When a shift begins or ends. The times below each other form a column, with their days beside them. */
export function ShiftMoment({ label, time, shift, isClocked }: Props) {
  const clock = time && toShiftClock(time, shift.timezone);
  const mark = isClocked && clock && isTomorow(clock, shift.working_day);
  const color = time ? 'primary' : 'neutral40';
  return (
    <View accessible style={styles.row}>
      <Text look="note" style={styles.label}>
        {label}
      </Text>
      {clock ? <Text look="note">{writeDate(clock)}</Text> : null}
      <View style={styles.time}>
        <Text look={isClocked ? 'section' : 'note'} bold color={isClocked ? color : 'secondary'}>
          {clock ? formatWithShopFormats(clock).format('HH:mm') : '--:--'}
        </Text>
        {mark ? <Text look="caption">{mark}</Text> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline', gap: theme.space.card },
  label: { flex: 1 },
  time: { minWidth: theme.touch, alignItems: 'flex-end' },
});
