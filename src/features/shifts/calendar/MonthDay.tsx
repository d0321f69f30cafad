import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/companyCalendar';
import type { Dayjs } from '@/services/dates/dayjs';
import { theme } from '@/theme';
import { tones } from '@/theme/tones';
import { MaybePressable } from '@/ui/buttons/MaybePressable';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import type { CalendarEvent } from './events';
import { eventTypes } from './eventTypes';

interface Props {
  readonly date: Dayjs;
  readonly events: readonly CalendarEvent[];
  readonly isLoading: boolean;
  readonly isCurrent: boolean;
  /** Whether the current day is on the same weekday. */
  readonly isInColumn: boolean;
  readonly height: number;
  readonly onPress?: () => void;
}

/** There is room for so many events in a day. */
const SHOWN = 2;
/** In a large company, hundreds may be on leave. */
const MOST_READ_OUT = 10;

/** There is only room for the given name. */
function Label({ event }: { readonly event: CalendarEvent }) {
  const { text, ground } = tones[eventTypes[event.eventType].tone];
  return (
    <Text
      look="caption"
      align="center"
      numberOfLines={1}
      style={[styles.label, { color: text, backgroundColor: ground }]}
    >
      {event.name?.split(' ').at(-1) || event.title}
    </Text>
  );
}

export function MonthDay({ date, events, isLoading, isCurrent, isInColumn, height, onPress }: Props) {
  const { formatMessage } = useIntl();
  const hidden = events.length - SHOWN;
  const countMore = (count: number) => `${count} ${formatMessage(Messages._more)}`;
  const names = events.slice(0, MOST_READ_OUT).map(({ name, title }) => name || title);
  if (events.length > MOST_READ_OUT) names.push(countMore(events.length - MOST_READ_OUT));
  return (
    <View style={[styles.day, { height }, isInColumn && styles.column]}>
      <View style={[styles.number, isCurrent && styles.current]}>
        <Text look="caption" bold={isCurrent} color={isCurrent ? 'white' : 'secondary'}>
          {date.date()}
        </Text>
      </View>
      {isLoading && <View style={styles.line} />}
      {events.length > 0 && (
        <MaybePressable
          aria-label={`${date.format('dddd, LL')}: ${names.join(', ')}`}
          onPress={onPress}
          style={styles.events}
        >
          {events.slice(0, SHOWN).map((event, at) => (
            <Label key={at} event={event} />
          ))}
          {hidden > 0 && (
            <Text look="caption" align="center" numberOfLines={1}>
              {/* The number is never cut, and beside a long one there is no room for the word. */}
              {hidden > 99 ? `+${hidden}` : countMore(hidden)}
            </Text>
          )}
        </MaybePressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  day: { paddingVertical: 2, borderTopWidth: 1, borderLeftWidth: 1, borderColor: theme.colorNeutral10 },
  column: { backgroundColor: theme.background },
  number: {
    width: 24,
    height: 24,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
  },
  current: { backgroundColor: theme.colorPrimary },
  events: { gap: 2 },
  // On narrow phones, "Phương" takes the whole width.
  label: {
    minWidth: '92%',
    maxWidth: '100%',
    alignSelf: 'center',
    borderRadius: theme.space.tight,
    overflow: 'hidden',
  },
  line: {
    height: 12,
    marginHorizontal: 2,
    borderRadius: theme.space.tight,
    backgroundColor: theme.colorSecondary20,
  },
});
