/*
 * Lays out one equally wide cell per day and leaves what is in it to the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import type { Day } from '@/ui/calendar/period';
import { useToday } from '@/ui/useToday';

interface Props {
  readonly days: readonly Day[];
  /**
   * The index lets callers pick from lists that run in the same order as the days.
   */
  readonly renderDay: (day: Day, at: number) => ReactNode;
}

/** A line of the table, in which today's column stands out. */
export function SheetLine({ days, renderDay }: Props) {
  const today = useToday();
  return (
    <View style={styles.line}>
      {days.map((day, at) => (
        <View key={day} style={[styles.cell, day === today && styles.today]}>
          {renderDay(day, at)}
        </View>
      ))}
    </View>
  );
}

/**
 * The height is fixed, so a line doesn't jump when blank days get their content.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: theme.space.tight, padding: 2, paddingHorizontal: theme.space.label },
  cell: { flex: 1, height: 76, borderRadius: theme.radiusSmall, backgroundColor: theme.background },
  today: { backgroundColor: theme.colorPrimary20 },
});
