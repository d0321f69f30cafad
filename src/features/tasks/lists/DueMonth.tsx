import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Dayjs, dayjs } from '@/services/dates/dayjs';
import { textColors, theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { MonthGrid } from '@/ui/calendar/MonthGrid';
import { MonthTitle } from '@/ui/calendar/MonthTitle';
import { toDay } from '@/ui/calendar/period';
import type { Group } from '@/ui/lists/groups';
import { Text } from '@/ui/Text';
import { useToday } from '@/ui/useToday';
import type { Task } from '../props';
import { taskColorByDate } from '../taskColorByDate';

const DOTS = 4;

interface Props {
  readonly days: readonly Group<Task>[];
  readonly onPressDay: (day: string) => void;
}

/** A month with a dot for each task on the day when it is due. */
export function DueMonth({ days, onPressDay }: Props) {
  const [month, setMonth] = useState(() => dayjs());
  const today = useToday();
  const due = new Map(days.map(({ key, rows }) => [key, rows]));

  function renderDay(day: Dayjs, isOutside: boolean) {
    const key = toDay(day);
    const tasks = due.get(key) ?? [];
    const isToday = key === today;
    return (
      <Pressable
        aria-label={`${day.format('dddd, LL')}${tasks.length ? `, ${tasks.length}` : ''}`}
        disabled={!tasks.length}
        onPress={() => onPressDay(key)}
        style={styles.day}
      >
        <Text look="note" bold={isToday} color={isToday ? 'primary' : isOutside ? 'neutral40' : 'secondary'}>
          {day.date()}
        </Text>
        <View style={styles.dots}>
          {tasks.slice(0, DOTS).map(task => {
            const color = taskColorByDate(task);
            return <View key={task.id} style={[styles.dot, { backgroundColor: textColors[color] }]} />;
          })}
        </View>
      </Pressable>
    );
  }
  return (
    <View style={styles.month}>
      <MonthTitle month={month} onChange={setMonth} />
      <MonthGrid month={month} renderDay={renderDay} />
    </View>
  );
}

const styles = StyleSheet.create({
  month: { paddingHorizontal: theme.space.page, paddingBottom: theme.space.label },
  day: { height: theme.touch, alignItems: 'center', justifyContent: 'center' },
  dots: { height: 6, flexDirection: 'row', gap: 2 },
  dot: { width: 5, height: 5, borderRadius: 3 },
});
