import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { dayjs } from '@/services/dates/dayjs';
import { Text } from '../Text';
import { DayCell } from './DayCell';
import { MonthTitle } from './MonthTitle';
import { type Day, type Period, toDay, toWeeks } from './period';

interface Props {
  readonly initialRange: Period;
  readonly minDate?: Day;
  readonly maxDate?: Day;
  /** Selects a single day: the first tap is the answer. */
  readonly selectOneDate?: boolean;
  readonly onSuccess: (from: Day, to: Day) => void;
}

/** The first tap starts a new period, and so does a second tap on an earlier day. */
function usePeriod({ initialRange, selectOneDate, onSuccess }: Props) {
  const [period, setPeriod] = useState(initialRange);
  const [start, setStart] = useState<Day>();

  function onDayPress(day: Day) {
    const from = start && start <= day ? start : day;
    const isChosen = selectOneDate || from === start;
    setPeriod([from, day]);
    setStart(isChosen ? undefined : day);
    if (isChosen) onSuccess(from, day);
  }
  return { period, onDayPress };
}

/** A month in which the user taps the first and the last day of a period. */
export function PeriodCalendar(props: Props) {
  const { minDate = '', maxDate = '9999' } = props;
  const { period, onDayPress } = usePeriod(props);
  const [month, setMonth] = useState(() => dayjs(period[0]).startOf('month'));
  const weeks = toWeeks(month);
  return (
    <View>
      <MonthTitle month={month} onChange={setMonth} />
      <View aria-hidden style={styles.row}>
        {weeks[0]?.map(day => (
          <Text
            key={day.day()}
            size={12}
            weight="semiBold"
            color="neutral40"
            align="center"
            style={styles.weekday}
          >
            {day.format('dd')}
          </Text>
        ))}
      </View>
      {weeks.map((week, row) => (
        <View key={row} style={styles.row}>
          {week.map(day => {
            const date = toDay(day);
            return (
              <DayCell
                key={date}
                day={day}
                period={period}
                isOutside={!day.isSame(month, 'month')}
                disabled={date < minDate || date > maxDate}
                onPress={() => onDayPress(date)}
              />
            );
          })}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, weekday: { flex: 1 } });
