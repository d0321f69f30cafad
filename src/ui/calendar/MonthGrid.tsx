import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Dayjs } from '@/services/dates/dayjs';
import { Text } from '../Text';
import { toDay, toWeeks } from './period';

interface Props {
  readonly month: Dayjs;
  /** Draws a day, which fills its cell. The first and last rows run on into the months around. */
  readonly renderDay: (day: Dayjs, isOutside: boolean) => ReactNode;
}

/** Six weeks from Sunday to Saturday, below the names of the weekdays. */
export function MonthGrid({ month, renderDay }: Props) {
  const weeks = toWeeks(month);
  return (
    <View>
      <View aria-hidden style={styles.row}>
        {weeks[0]?.map(day => (
          <Text key={day.day()} look="caption" weight="semiBold" align="center" style={styles.cell}>
            {day.format('ddd')}
          </Text>
        ))}
      </View>
      {weeks.map((week, row) => (
        <View key={row} style={styles.row}>
          {week.map(day => (
            <View key={toDay(day)} style={styles.cell}>
              {renderDay(day, !day.isSame(month, 'month'))}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, cell: { flex: 1 } });
