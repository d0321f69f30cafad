/*
 * Draws the sections of a week as a foldable, paged list under a strip of days, in a horizontal
 * scroller that lets narrow phones reach each column. Callers pass the pages as well as the
 * sections made from them: the pages bring loading, failures and retry, the sections bring the
 * lines, heads and folds. A failed first load is reported around the table, other failures inside
 * the list.
 */
import type { ReactElement } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EmptyEventsIllustration } from '@/icons/schedule';
import { Messages } from '@/messages/companyCalendar';
import type { Pages } from '@/records/usePages';
import type { Week } from '@/services/dates/weeks';
import type { Unit } from '@/state';
import { theme } from '@/theme';
import { WeekStrip } from '@/ui/calendar/WeekStrip';
import { useIntl } from '@/ui/intl';
import { GroupHead } from '@/ui/lists/GroupHead';
import { useFolds } from '@/ui/lists/groups';
import { PagedList } from '@/ui/lists/PagedList';
import { EmptyState } from '@/ui/states/EmptyState';
import { Loaded } from '@/ui/states/Loaded';
import { useToday } from '@/ui/useToday';
import type { Line, Section } from './rows';

export interface TableProps {
  readonly componentId: string;
  readonly week: Week;
  readonly branch?: Unit;
  readonly canEdit: boolean;
}

/**
 * R is what the server sends per row. The table doesn't look into it: what it draws comes from the
 * sections, whose lines may be put together from several such rows.
 */
interface Props<R> extends Pick<TableProps, 'week'> {
  readonly pages: Pages<R>;
  readonly sections: readonly Section[];
  readonly renderLine: (line: Line) => ReactElement;
}

/** A column for each day of the week, and the lines of each department or employee, which can be folded. */
export function Table<R>({ week, pages, sections, renderLine }: Props<R>) {
  const { formatMessage } = useIntl();
  const today = useToday();
  const { groups, isOpen, toggle } = useFolds(sections);
  // A head is drawn from its group's key alone, so the name is looked up by it.
  const names = new Map(sections.map(({ key, name }) => [key, name]));
  const { loading, failure, retry } = pages;
  /** Stands above the table, which is wider than narrow phones: "Retry" would lie outside the screen. */
  const unread = failure?.load === 'first' ? failure : undefined;
  // Without data there is nothing but the failure to show, which is right only while no section is
  // held. If the first load fails with three sections at hand, those three are passed on together
  // with the error.
  const load = {
    data: unread && !sections.length ? undefined : sections,
    error: unread?.error,
    isLoading: Boolean(loading),
    retry,
  };
  return (
    <Loaded load={load}>
      {() => (
        <ScrollView horizontal style={styles.all} contentContainerStyle={styles.content}>
          <View style={styles.table}>
            <View style={styles.head}>
              <WeekStrip days={week.days} current={today} />
            </View>
            <PagedList<Line>
              pages={{
                ...pages,
                failure: unread ? undefined : failure,
                rows: sections.flatMap(({ rows }) => rows),
                // Replaces the key function of the pages, as do the rows above: the list draws
                // lines, not server rows. Department 12 has lines such as "12 0", "12 1" and "12
                // open".
                keyOf: ({ key }) => key,
              }}
              empty={
                <EmptyState
                  icon={<EmptyEventsIllustration />}
                  emptyLabel={formatMessage(Messages.no_events)}
                />
              }
              grouping={{
                groups,
                renderHead: ({ key }) => (
                  <GroupHead title={names.get(key) ?? ''} isOpen={isOpen(key)} onPress={() => toggle(key)} />
                ),
              }}
              renderRow={renderLine}
            />
          </View>
        </ScrollView>
      )}
    </Loaded>
  );
}

const styles = StyleSheet.create({
  all: { flex: 1 },
  content: { flexGrow: 1 },
  // Names don't fit into narrower columns.
  table: { flex: 1, minWidth: 390 },
  head: { paddingHorizontal: theme.space.label, paddingBottom: theme.space.label },
});
