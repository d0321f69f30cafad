import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/companyCalendar';
import { dayjs } from '@/services/dates/dayjs';
import type { Week } from '@/services/dates/weeks';
import { theme } from '@/theme';
import { tones } from '@/theme/tones';
import { type Day, toDay } from '@/ui/calendar/period';
import { WeekStrip } from '@/ui/calendar/WeekStrip';
import { useIntl } from '@/ui/intl';
import { Loaded } from '@/ui/states/Loaded';
import { Text } from '@/ui/Text';
import { WeekNavigator } from '../WeekNavigator';
import { EventDays } from './EventDays';
import type { CalendarEvent } from './events';
import { eventTypes } from './eventTypes';
import type { Events } from './useEvents';

interface Props {
  readonly load: Events;
  readonly week: Week;
  /** The chosen day, to which the list scrolls once for each object. */
  readonly current: { readonly key: Day };
  /** Lists the whole week, with ways to others. */
  readonly isWeek: boolean;
  /** Without the other days of the week. */
  readonly isAlone: boolean;
  readonly onChoose: (day: Day) => void;
}

/** "Week 52" */
function useWeekName() {
  const { formatMessage } = useIntl();
  return (day: Day, ahead: number) =>
    `${formatMessage(Messages.week)} ${dayjs.utc(day).add(ahead, 'day').isoWeek()}`;
}

const toMark = ({ eventType }: CalendarEvent) => ({ color: tones[eventTypes[eventType].tone].mark });

/** The events of a day, or of all days of its week. */
export function DaysView({ load, week, current, isWeek, isAlone, onChoose }: Props) {
  const nameWeek = useWeekName();
  const { key: day } = current;
  const marks = Object.fromEntries(week.days.map(one => [one, load.held?.get(one)?.map(toMark)]));
  const move = (days: number) => onChoose(toDay(dayjs.utc(day).add(days, 'day')));
  return (
    <>
      {isWeek && (
        <WeekNavigator current={day} onMove={move} names={[nameWeek(day, -7), nameWeek(day, 7)]}>
          <Text bold color="secondary">
            {nameWeek(day, 0)}
          </Text>
        </WeekNavigator>
      )}
      {!isAlone && (
        <View style={styles.strip}>
          <WeekStrip days={week.days} current={day} marks={marks} onPress={onChoose} />
        </View>
      )}
      <Loaded load={load}>
        {events => <EventDays days={isWeek ? week.days : [day]} events={events} current={current} />}
      </Loaded>
    </>
  );
}

const styles = StyleSheet.create({
  strip: { paddingHorizontal: theme.space.page, paddingBottom: theme.space.card },
});
