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

/** There is only room for the given name. */
function Label({ event }: { readonly event: CalendarEvent }) {
  const { text, ground } = tones[eventTypes[event.eventType].tone];
  return (
    <Text look="caption" numberOfLines={1} style={[styles.label, { color: text, backgroundColor: ground }]}>
      {event.name?.split(' ').at(-1) || event.title}
    </Text>
  );
}

export function MonthDay({ date, events, isLoading, isCurrent, isInColumn, height, onPress }: Props) {
  const { formatMessage } = useIntl();
  const hidden = events.length - SHOWN;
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
          aria-label={`${date.format('dddd, LL')}: ${events.map(({ name, title }) => name || title).join(', ')}`}
          onPress={onPress}
          style={styles.events}
        >
          {events.slice(0, SHOWN).map((event, at) => (
            <Label key={at} event={event} />
          ))}
          {hidden > 0 && (
            <Text look="caption" numberOfLines={1}>
              {hidden} {formatMessage(Messages._more)}
            </Text>
          )}
        </MaybePressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  day: { padding: 2, borderTopWidth: 1, borderLeftWidth: 1, borderColor: theme.colorNeutral10 },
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
  label: { paddingHorizontal: 2, borderRadius: theme.space.tight, overflow: 'hidden' },
  line: { height: 12, borderRadius: theme.space.tight, backgroundColor: theme.colorSecondary20 },
});
