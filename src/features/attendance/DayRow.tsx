import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { dayjs } from '@/services/dates/dayjs';
import { theme } from '@/theme';
import { Text } from '@/ui/Text';
import { useToday } from '@/ui/useToday';

interface Props extends Pick<ViewProps, 'style'> {
  readonly day: string;
  readonly children: ReactNode;
}

/** The cards of a day, with its date beside them. Whoever comes to one by keyboard hears the day too. */
export function DayRow({ day, style, children }: Props) {
  const date = dayjs(day);
  const isToday = day === useToday();
  const name = date.format('dddd, D MMMM');
  return (
    <View role="group" aria-label={name} style={[styles.row, style]}>
      <View accessible aria-label={name} style={[styles.day, isToday && styles.today]}>
        <Text look="caption" color={isToday ? 'primary' : 'neutral60'}>
          {date.format('ddd')}
        </Text>
        <Text bold color={isToday ? 'primary' : 'neutral80'}>
          {date.format('DD')}
        </Text>
      </View>
      <View style={styles.cards}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: theme.space.label },
  day: {
    width: theme.touch,
    alignSelf: 'flex-start',
    alignItems: 'center',
    paddingVertical: theme.space.label,
    borderRadius: theme.radius,
  },
  today: { backgroundColor: theme.colorPrimary20 },
  cards: { flex: 1, gap: theme.space.card },
});
