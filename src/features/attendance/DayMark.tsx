import { StyleSheet, View } from 'react-native';
import { dayjs } from '@/services/dates/dayjs';
import { theme } from '@/theme';
import { getToday } from '@/ui/calendar/period';
import { Text } from '@/ui/Text';

/** The day to which the cards beside it belong. */
export function DayMark({ day }: { readonly day: string }) {
  const date = dayjs(day);
  const isToday = day === getToday();
  const color = isToday ? 'primary' : 'neutral80';
  return (
    <View accessible aria-label={date.format('dddd, D MMMM')} style={[styles.day, isToday && styles.today]}>
      <Text look="caption" color={isToday ? 'primary' : 'neutral60'}>
        {date.format('ddd')}
      </Text>
      <Text bold color={color}>
        {date.format('DD')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  day: {
    width: theme.touch,
    alignSelf: 'flex-start',
    alignItems: 'center',
    paddingVertical: theme.space.label,
    borderRadius: theme.radius,
  },
  today: { backgroundColor: theme.colorPrimary20 },
});
