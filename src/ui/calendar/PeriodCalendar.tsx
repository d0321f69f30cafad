import { useState } from 'react';
import { View } from 'react-native';
import { dayjs } from '@/services/dates/dayjs';
import { DayCell } from './DayCell';
import { MonthGrid } from './MonthGrid';
import { MonthTitle } from './MonthTitle';
import { type Day, type Period, toDay } from './period';

interface Props {
  readonly initialRange: Period;
  readonly minDate?: Day;
  readonly maxDate?: Day;
  /** Selects a single day: the first tap is the answer. */
  readonly selectOneDate?: boolean;
  readonly onSuccess: (from: Day, to: Day) => void;
}

const EARLIEST = '2018-01-01';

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
  const { minDate = EARLIEST, maxDate = '9999' } = props;
  const { period, onDayPress } = usePeriod(props);
  const [month, setMonth] = useState(() => dayjs(period[0]).startOf('month'));
  return (
    <View>
      <MonthTitle month={month} onChange={setMonth} />
      <MonthGrid
        month={month}
        renderDay={(day, isOutside) => {
          const date = toDay(day);
          return (
            <DayCell
              day={day}
              period={period}
              isOutside={isOutside}
              disabled={date < minDate || date > maxDate}
              onPress={() => onDayPress(date)}
            />
          );
        }}
      />
    </View>
  );
}
