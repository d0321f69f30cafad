import { ScrollView } from 'react-native';
import { type Dayjs, dayjs } from '@/services/dates/dayjs';
import { MonthGrid } from '@/ui/calendar/MonthGrid';
import { type Day, toDay } from '@/ui/calendar/period';
import { Pager, type usePager } from '@/ui/Pager';
import type { EventDays } from './events';
import { MonthDay } from './MonthDay';
import { MONTHS } from './months';

interface Props {
  readonly pager: ReturnType<typeof usePager>;
  readonly monthAt: (page: number) => Dayjs;
  readonly events?: EventDays;
  /** Whether the events of the shown month are known. */
  readonly isLoading: boolean;
  /** The day that was opened last, or today. */
  readonly current: Day;
  readonly onOpen: (day: Day) => void;
}

const WEEKS = 6;
const NAMES = 16;
const MIN_HEIGHT = 84;

/** The months, side by side. */
export const MonthPages = ({ pager, monthAt, events, isLoading, current, onOpen }: Props) => (
  <Pager
    pager={pager}
    count={MONTHS}
    renderPage={(page, { height }) => (
      <ScrollView>
        <MonthGrid
          month={monthAt(page)}
          renderDay={(date, isOutside) => {
            const day = toDay(date);
            return (
              <MonthDay
                date={date}
                events={isOutside ? [] : (events?.get(day) ?? [])}
                isLoading={isLoading && !isOutside}
                isCurrent={day === current && !isOutside}
                isInColumn={date.day() === dayjs(current).day()}
                height={Math.max(MIN_HEIGHT, (height - NAMES) / WEEKS)}
                // The focus would otherwise lead to the months beside.
                onPress={page === pager.shown ? () => onOpen(day) : undefined}
              />
            );
          }}
        />
      </ScrollView>
    )}
  />
);
