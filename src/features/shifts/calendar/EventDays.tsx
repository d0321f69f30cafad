import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/companyCalendar';
import { Messages as Dates } from '@/messages/dates';
import { dayjs } from '@/services/dates/dayjs';
import { theme } from '@/theme';
import type { Day } from '@/ui/calendar/period';
import { useIntl } from '@/ui/intl';
import { GroupHead } from '@/ui/lists/GroupHead';
import { LongList } from '@/ui/lists/LongList';
import { Text } from '@/ui/Text';
import { EventRow } from './EventRow';
import type { CalendarEvent, EventDays as Events } from './events';

interface Props {
  readonly days: readonly Day[];
  readonly events: Events;
  /** The day to scroll to, once for each object. */
  readonly current: { readonly key: Day };
}

interface Row {
  readonly key: string;
  /** Missing on a day without events. */
  readonly event?: CalendarEvent;
}

/** What happens on each of these days. */
export function EventDays({ days, events, current }: Props) {
  const { formatMessage } = useIntl();
  const format = `ddd, ${formatMessage(Dates.date_short_format)}`;
  const groups = days.map(day => {
    const rows: readonly Row[] = (events.get(day) ?? []).map((event, at) => ({ key: `${day} ${at}`, event }));
    return { key: day, rows: rows.length ? rows : [{ key: day }] };
  });
  return (
    <LongList<Row>
      rows={[]}
      keyOf={({ key }) => key}
      grouping={{
        groups,
        current,
        renderHead: ({ key }) => <GroupHead title={dayjs.utc(key).format(format)} />,
      }}
      renderRow={({ event }) =>
        event ? (
          <EventRow event={event} />
        ) : (
          <View style={styles.none}>
            <Text look="note">{formatMessage(Messages.no_events)}</Text>
          </View>
        )
      }
    />
  );
}

const styles = StyleSheet.create({ none: { padding: theme.space.page } });
