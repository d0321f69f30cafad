import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/common';
import { formatWithShopFormats } from '@/services/dates';
import { showBriefMessage } from '@/services/notices';
import { theme } from '@/theme';
import { tones } from '@/theme/tones';
import { Avatar } from '@/ui/cards/Avatar';
import { StatusPill } from '@/ui/cards/StatusPill';
import { useIntl } from '@/ui/intl';
import { ListRow } from '@/ui/lists/ListRow';
import type { CalendarEvent } from './events';
import { eventTypes } from './eventTypes';

/** Undefined if the event takes the whole day. */
function timesOf(event: CalendarEvent) {
  const { isAllDay, start_time, end_time, from_time, to_time, from_date, to_date, total_day = 1 } = event;
  const format = (time: string) => formatWithShopFormats(time).format('HH:mm:ss');
  if (isAllDay) return;
  if (start_time && end_time) return `${start_time} - ${end_time}`;
  if (from_time && to_time) return `${format(from_time)} - ${format(to_time)}`;
  if (event.eventType === 'onleave' && total_day < 1 && from_date && to_date)
    return `${format(from_date)} - ${format(to_date)}`;
}

function personOf(event: CalendarEvent) {
  if (event.eventType === 'interview-meeting') return event.candidate_obj;
  return event.name ? event : undefined;
}

/** Who is away or expected, when and why. */
export function EventRow({ event }: { readonly event: CalendarEvent }) {
  const { formatMessage } = useIntl();
  const { name, tone } = eventTypes[event.eventType];
  const person = personOf(event);
  const shown = person?.name;
  return (
    <ListRow
      left={
        <View style={styles.left}>
          <View style={[styles.stripe, { backgroundColor: tones[tone].mark }]} />
          {person && <Avatar user={person} size={40} useLetter={event.eventType === 'interview-meeting'} />}
        </View>
      }
      label={event.name || event.title}
      note={timesOf(event) ?? formatMessage(Messages.is_all_day)}
      right={<StatusPill label={formatMessage(name)} tone={tone} />}
      onPress={shown ? () => showBriefMessage(shown) : undefined}
    />
  );
}

const styles = StyleSheet.create({
  left: { flexDirection: 'row', alignItems: 'center', gap: theme.space.card },
  stripe: { width: 4, height: 40, marginLeft: -theme.space.page },
});
