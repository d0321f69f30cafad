/*
 * Ranks employees by one of four lists for a chosen period and scope. A single request brings the
 * lists together, and the chosen key then picks which of them is drawn, so the filter decides what
 * is loaded and the list choice only what is seen. Rows keep the order in which they arrive, and
 * the rank is counted from that order.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { useRecord } from '@/records/useRecord';
import { writeMinutes } from '@/services/dates/writeMinutes';
import { chosenIds } from '@/subjects/filters/kinds';
import { theme } from '@/theme';
import { Avatar } from '@/ui/cards/Avatar';
import { MenuCard } from '@/ui/cards/MenuCard';
import { toFigure } from '@/ui/charts/settings';
import { useIntl } from '@/ui/intl';
import { EmptyState } from '@/ui/states/EmptyState';
import { Loaded } from '@/ui/states/Loaded';
import { Text } from '@/ui/Text';
import type { TopListRow } from '../endpoints';
import { ReportPage } from '../ReportPage';
import { type List, ListChoice } from './ListChoice';
import { toQuery } from './period';
import { useWorkingFilter } from './useWorkingFilter';
import { WorkingReportFilter } from './WorkingReportFilter';

/**
 * A row without a user still shows its rank and figure, with the avatar left out and the name
 * empty. The list is needed to know which of the row's figures to show.
 */
function Row({ row, rank, list }: { readonly row: TopListRow; readonly rank: number; readonly list: List }) {
  const intl = useIntl();
  // Only data_working_hour shows the minutes, written as a duration. The other three lists share
  // count_in_time, so a new list ranked by another figure needs a case of its own below.
  const { user_obj: user, count_in_time, real_working_minutes } = row;
  return (
    <View accessible style={styles.row}>
      <View style={styles.rank}>
        <Text look="note" bold color="secondary">
          {rank}
        </Text>
      </View>
      {user && <Avatar user={user} size={36} />}
      <Text color="secondary" style={styles.name}>
        {user?.name}
      </Text>
      <Text bold color="active">
        {list === 'data_working_hour'
          ? writeMinutes(toFigure(real_working_minutes), intl)
          : toFigure(count_in_time)}
      </Text>
    </View>
  );
}

/** Who was on time most often, and who has worked longest. */
export function WorkingRank() {
  const { formatMessage } = useIntl();
  const filter = useWorkingFilter();
  // Kept apart from the filter, so a change of period or scope leaves the chosen list as it is.
  const [list, setList] = useState<List>('data_in_time');
  // The chosen list is no part of the query. In the rendering below it is taken from the answer by
  // its key, with an empty list standing in when that key is absent, and position 0 gets rank 1.
  // Equal figures therefore still get different ranks.
  const load = useRecord(
    'report/get-timekeeping-hour-top-list',
    {
      ...toQuery(filter.period),
      branch_ids: chosenIds(filter.scope, 'branch'),
      department_ids: chosenIds(filter.scope, 'department'),
      user_ids: chosenIds(filter.scope, 'employee'),
    },
    { areListsIndexed: true },
  );
  return (
    <ReportPage>
      <WorkingReportFilter filter={filter} />
      <ListChoice chosen={list} onChoose={setList} />
      <Loaded load={load}>
        {({ [list]: rows = [] }) =>
          rows.length ? (
            <MenuCard>
              {rows.map((row, at) => (
                <Row key={at} row={row} rank={at + 1} list={list} />
              ))}
            </MenuCard>
          ) : (
            <EmptyState emptyLabel={formatMessage(Common.no_data)} />
          )
        }
      </Loaded>
    </ReportPage>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.card,
    paddingHorizontal: theme.space.page,
    paddingVertical: theme.space.label,
    borderTopWidth: 1,
    borderColor: theme.colorNeutral10,
  },
  rank: {
    minWidth: 28,
    alignItems: 'center',
    paddingVertical: theme.space.tight,
    borderRadius: theme.radiusSmall,
    backgroundColor: theme.ColorWarning,
  },
  name: { flex: 1 },
});
