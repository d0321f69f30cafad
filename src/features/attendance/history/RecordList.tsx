/*
 * Groups clock records by day and draws each day as a rounded card below its heading. dayOf gives
 * the key for toGroups, and the sorted groups go to PagedList. renderRow sees only a single
 * record, so the sets of first and last records tell it which corners to round. A press passes the
 * whole record on to the detail page.
 */
import { StyleSheet, View } from 'react-native';
import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/dates';
import type { Pages } from '@/records/usePages';
import { dayjs } from '@/services/dates/dayjs';
import { toShiftDay, zoneOfRecord } from '@/services/dates/shiftTimes';
import { gotoRoute } from '@/services/navigation';
import type { TimekeeperLog } from '@/state';
import { theme } from '@/theme';
import { toDay } from '@/ui/calendar/period';
import { GroupHead } from '@/ui/lists/GroupHead';
import { type Group, toGroups } from '@/ui/lists/groups';
import { PagedList } from '@/ui/lists/PagedList';
import { useTicking } from '@/ui/useTicking';
import { ClockRecordRow } from './ClockRecordRow';

/** The day at the place where the record was made, like its time. */
const dayOf = (record: TimekeeperLog) => toShiftDay(record.time ?? '', zoneOfRecord(record));

/**
 * The key is a bare day, read as UTC so that formatting cannot shift it. Whether it is today is
 * asked in the zone of the day's first record: at 18:00 UTC on 5 May it is already 6 May in a zone
 * seven hours ahead, so there the group of 6 May is today's.
 */
function nameDay({ key: day, rows: [record] }: Group<TimekeeperLog>) {
  const date = dayjs.utc(day);
  return day === toDay(dayjs().tz(record && zoneOfRecord(record)))
    ? `${getIntl().formatMessage(Messages.today)}, ${date.format('DD.MM')}`
    : date.format('dddd, DD/MM');
}

/**
 * The name depends on the current time and is therefore computed through useTicking. That is a
 * hook, so each heading has to be a component.
 */
const DayTitle = ({ day }: { readonly day: Group<TimekeeperLog> }) => (
  <GroupHead title={useTicking(() => nameDay(day))} />
);

/** A card for each day, the latest first. */
export function RecordList({ pages }: { readonly pages: Pages<TimekeeperLog> }) {
  // Only the days are sorted, by comparing their keys as text, which needs the year to come first
  // in them. Records within a day stay as toGroups has put them.
  const groups = [...toGroups(pages.rows, dayOf)].sort((one, other) => (one.key < other.key ? 1 : -1));
  // Looked up by identity, so renderRow must receive the very objects that are in the groups. A
  // day with one record is in both sets and gets all four corners rounded.
  const first = new Set(groups.map(({ rows }) => rows[0]));
  const last = new Set(groups.map(({ rows }) => rows.at(-1)));
  return (
    <View style={styles.page}>
      <PagedList
        pages={pages}
        grouping={{ groups, renderHead: day => <DayTitle day={day} /> }}
        renderRow={record => (
          <View style={[styles.row, first.has(record) && styles.first, last.has(record) && styles.last]}>
            <ClockRecordRow
              record={record}
              onPress={() => gotoRoute('DETAIL_IN_OUT_HISTORY', { data: record })}
            />
          </View>
        )}
      />
    </View>
  );
}

/**
 * The style for the last row must come after that for the row, as it takes away the line below.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.background },
  row: {
    marginHorizontal: theme.space.page,
    borderBottomWidth: 1,
    borderColor: theme.colorNeutral10,
    backgroundColor: theme.white,
  },
  first: { borderTopLeftRadius: theme.radius, borderTopRightRadius: theme.radius },
  last: {
    borderBottomWidth: 0,
    borderBottomLeftRadius: theme.radius,
    borderBottomRightRadius: theme.radius,
  },
});
