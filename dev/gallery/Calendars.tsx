import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyScheduleView } from '@/features/shifts/EmptyScheduleView';
import { dayjs } from '@/services/dates/dayjs';
import { weekOf } from '@/services/dates/weeks';
import { theme } from '@/theme';
import { MonthGrid } from '@/ui/calendar/MonthGrid';
import { toDay } from '@/ui/calendar/period';
import { WeekStrip } from '@/ui/calendar/WeekStrip';
import { Text } from '@/ui/Text';
import { Section, Specimen } from './Section';

const marks = {
  '2026-12-28': [
    { color: '#FFCB76', name: 'Đi muộn' },
    { color: '#7ED321', name: 'Đúng giờ' },
  ],
  '2026-12-30': [{ color: '#6600ff', name: 'Nghỉ phép' }],
};
const { days } = weekOf('2027-01-01');

export function Calendars() {
  const [current, setCurrent] = useState('2027-01-01');
  return (
    <Section title="Calendars">
      <Specimen title="Week, to choose a day">
        <WeekStrip days={days} current={current} marks={marks} onPress={setCurrent} />
      </Specimen>
      <Specimen title="Week, only to read">
        <WeekStrip days={days} marks={marks} />
      </Specimen>
      <Specimen title="Month with cells of one's own">
        <MonthGrid
          month={dayjs('2027-01-01')}
          renderDay={(day, isOutside) => (
            <View style={styles.day}>
              <Text look="caption" bold={!isOutside}>
                {day.date()}
              </Text>
              {toDay(day) === '2027-01-13' && (
                <Text look="caption" numberOfLines={1} style={styles.event}>
                  Tiệc cưới
                </Text>
              )}
            </View>
          )}
        />
      </Specimen>
      <Specimen title="A week without shifts">
        <EmptyScheduleView />
      </Specimen>
    </Section>
  );
}

const styles = StyleSheet.create({
  day: { height: 64, padding: 2, borderWidth: 0.5, borderColor: theme.colorNeutral20 },
  event: { paddingHorizontal: 2, borderRadius: 2, backgroundColor: theme.colorActive20 },
});
