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
import { useToday } from '@/ui/useToday';
import type { Line, Section } from './rows';

export interface TableProps {
  readonly componentId: string;
  readonly week: Week;
  readonly branch?: Unit;
  readonly canEdit: boolean;
}

interface Props<R> extends Pick<TableProps, 'week'> {
  readonly pages: Pages<R>;
  readonly sections: readonly Section[];
  readonly renderLine: (line: Line) => ReactElement;
}

/** A column for each day of the week, and the lines of each department or employee, which can be folded. */
export function Table<R>({ week, pages, sections, renderLine }: Props<R>) {
  const { formatMessage } = useIntl();
  const { groups, isOpen, toggle } = useFolds(sections);
  const names = new Map(sections.map(({ key, name }) => [key, name]));
  return (
    <ScrollView horizontal style={styles.all} contentContainerStyle={styles.content}>
      <View style={styles.table}>
        <View style={styles.head}>
          <WeekStrip days={week.days} current={useToday()} />
        </View>
        <PagedList<Line>
          pages={{ ...pages, rows: sections.flatMap(({ rows }) => rows), keyOf: ({ key }) => key }}
          empty={
            <EmptyState icon={<EmptyEventsIllustration />} emptyLabel={formatMessage(Messages.no_events)} />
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
  );
}

const styles = StyleSheet.create({
  all: { flex: 1 },
  content: { flexGrow: 1 },
  // Names don't fit into narrower columns.
  table: { flex: 1, minWidth: 390 },
  head: { paddingHorizontal: theme.space.label, paddingBottom: theme.space.label },
});
