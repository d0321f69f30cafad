import { StyleSheet, View } from 'react-native';
import type { Dayjs } from '@/services/dates/dayjs';
import type { EmployeeShift } from '@/state';
import { theme } from '@/theme';
import { toneOf } from '@/theme/tones';
import { Text } from '@/ui/Text';
import { MaybePressable } from '../MaybePressable';

interface Props {
  readonly day: Dayjs;
  readonly isToday: boolean;
  readonly shifts?: readonly Pick<EmployeeShift, 'status'>[];
  readonly onPress?: () => void;
}

export function DayCell({ day, isToday, shifts = [], onPress }: Props) {
  const states = shifts.flatMap(({ status }) => status ?? []);
  const colors = new Set(states.flatMap(({ color }) => (color ? toneOf(color).mark : [])));
  const names = new Set(states.flatMap(({ name }) => name || []));
  return (
    <MaybePressable
      aria-label={[day.format('dddd D'), ...names].join(', ')}
      onPress={onPress}
      style={[styles.cell, isToday && styles.today]}
    >
      <Text look="caption">{day.format('ddd')}</Text>
      <Text bold={isToday} color={isToday ? 'primary' : 'neutral80'}>
        {day.format('DD')}
      </Text>
      <View style={styles.dots}>
        {[...colors].map(backgroundColor => (
          <View key={backgroundColor} style={[styles.dot, { backgroundColor }]} />
        ))}
      </View>
    </MaybePressable>
  );
}

const styles = StyleSheet.create({
  cell: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: theme.space.label,
    borderRadius: theme.radiusSmall,
    borderWidth: 1.5,
    borderColor: theme.background,
    backgroundColor: theme.background,
  },
  today: { borderColor: theme.colorPrimary, backgroundColor: theme.white },
  dots: { height: 6, flexDirection: 'row', justifyContent: 'center', gap: 2 },
  dot: { width: 6, height: 6, borderRadius: 3 },
});
