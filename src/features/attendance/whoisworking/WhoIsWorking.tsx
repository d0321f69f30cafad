/*
 * Shows a tab for each working state, with a search box and a filter above them. One query from
 * `useWorkingFilter` goes to the totals and to the list in each tab, so counts and rows answer the
 * same search. Each list also gets the retry of the totals, to renew the counts along with its
 * rows.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { IconMapSheet } from '@/icons/attendance';
import { Messages as Widgets } from '@/messages/homeWidgets';
import { Messages as Maps } from '@/messages/map';
import { useRecord } from '@/records/useRecord';
import { gotoRoute, type PropsOf } from '@/services/navigation';
import { theme } from '@/theme';
import { filterButton } from '@/ui/bars/barButtons';
import { SearchBox } from '@/ui/fields/SearchBox';
import { useIntl } from '@/ui/intl';
import { ListPage } from '@/ui/pages/ListPage';
import { Tabs } from '@/ui/tabs/Tabs';
import { isState, type State, states } from './states';
import { useWorkingFilter } from './useWorkingFilter';
import { WorkingList } from './WorkingList';

/** Who is at work now, who is late, on leave or missing: a tab for each. */
export default function WhoIsWorking({ componentId, tabData, tabKey }: PropsOf<'ACTIVE_EMPLOYEE_LIST'>) {
  const { formatMessage } = useIntl();
  // A missing or unknown key opens 'on_working'. The prop counts only at the first render; after
  // that the user's choice holds.
  const [current, setCurrent] = useState<State>(isState(tabKey) ? tabKey : 'on_working');
  const { query, filteredBy, onSearch, open } = useWorkingFilter();
  const totals = useRecord('timesheet/api/v1/employee/who-is-working-total', query, {
    host: 'API_DOMAIN',
  });
  // The counts handed over with the screen serve until its own have arrived.
  const counts = totals.data ?? tabData;
  const buttons = [
    {
      label: formatMessage(Maps.map),
      icon: <IconMapSheet />,
      onPress: () => gotoRoute('ACTIVE_EMPLOYEE_MAP'),
    },
    filterButton(open, filteredBy),
  ];
  // The tabs stand in the order of the keys in `states`. Without any counts a tab gets no number;
  // once there are some, a state missing from them shows 0.
  const tabs = (Object.keys(states) as State[]).map(id => ({
    id,
    label: formatMessage(states[id]),
    count: counts && (counts[id] ?? 0),
    content: <WorkingList state={id} query={query} onReload={totals.retry} />,
  }));
  return (
    <ListPage componentId={componentId} title={formatMessage(Widgets.who_is_working)} buttons={buttons}>
      <SearchBox onChangeText={onSearch} style={styles.search} />
      <Tabs tabs={tabs} current={current} onChoose={setCurrent} />
    </ListPage>
  );
}

const styles = StyleSheet.create({ search: { padding: theme.space.page, paddingBottom: 0 } });
