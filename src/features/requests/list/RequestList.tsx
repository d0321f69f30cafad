import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/requestList';
import type { PropsOf } from '@/services/navigation';
import { theme } from '@/theme';
import { useTopBar } from '@/ui/bars/useTopBar';
import { AddButton } from '@/ui/buttons/AddButton';
import { DateRangeBar } from '@/ui/calendar/DateRangeBar';
import { useIntl } from '@/ui/intl';
import { ListPage } from '@/ui/pages/ListPage';
import { Loaded } from '@/ui/states/Loaded';
import { TabStrip } from '@/ui/tabs/TabStrip';
import { useBackKey } from '@/ui/useBackKey';
import { buttonsOf } from './buttonsOf';
import { OtherRequests } from './OtherRequests';
import { RequestRows } from './RequestRows';
import { SelectionButtons } from './SelectionButtons';
import { useBulkDecision } from './useBulkDecision';
import { useNewRequest } from './useNewRequest';
import { useRequestFilter } from './useRequestFilter';
import { useRequests } from './useRequests';
import { useRequestTabs } from './useRequestTabs';
import { useSelecting } from './useSelecting';

/** The requests that concern the user, by status. Those of the first tab can be decided several at once. */
export default function RequestList({ componentId }: PropsOf<'REQUEST_LIST'>) {
  const { formatMessage } = useIntl();
  const { listing, ...filter } = useRequestFilter();
  const tabs = useRequestTabs(listing.query);
  const first = tabs.data?.[0]?.key;
  const [chosenTab, setTab] = useState<string>();
  const current = chosenTab ?? first;
  const waiting = useRequests(first, listing);
  const { selected, start, stop, clear, toggle, selectAll } = useSelecting(waiting, listing.list);
  const create = useNewRequest();
  const decide = useBulkDecision(waiting, clear);

  function choose(tab: string) {
    if (tab !== first) stop();
    setTab(tab);
  }
  function reload() {
    clear();
    waiting.reload();
    tabs.retry();
  }

  const { leftButtons, buttons } = buttonsOf({
    canSelect: current === first && waiting.rows.length > 0,
    isSelecting: Boolean(selected),
    filteredBy: filter.chosen,
    start,
    stop,
    selectAll,
    openFilter: filter.open,
  });
  useTopBar(componentId, { leftButtons });
  useBackKey(selected && stop);

  return (
    <ListPage
      componentId={componentId}
      title={formatMessage(Lists.request_list)}
      buttons={buttons}
      foot={
        selected && (
          <SelectionButtons
            count={selected.length}
            onApprove={() => decide(selected, 1)}
            onDeny={() => decide(selected, -1)}
            onSelectAll={selectAll}
          />
        )
      }
    >
      <View style={styles.period}>
        <DateRangeBar period={filter.period} maxDate={filter.lastDay} onChoose={filter.choosePeriod} />
      </View>
      <View style={styles.list}>
        <Loaded load={tabs}>
          {shown => (
            <>
              <TabStrip
                current={current ?? ''}
                onChoose={choose}
                tabs={shown.map(({ key, name, number_of_request, color, textColor }) => ({
                  id: key,
                  label: name,
                  count: number_of_request,
                  tone: color && textColor ? { text: textColor, ground: color } : undefined,
                }))}
              />
              {current === first ? (
                <RequestRows pages={{ ...waiting, reload }} selected={selected} onSelect={toggle} />
              ) : (
                <OtherRequests key={current} id={current ?? ''} listing={listing} onReload={tabs.retry} />
              )}
            </>
          )}
        </Loaded>
        <AddButton
          label={formatMessage(Messages.create_request)}
          isQuiet={Boolean(selected)}
          onPress={() => void create()}
        />
      </View>
    </ListPage>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  period: {
    alignItems: 'flex-start',
    paddingHorizontal: theme.space.page,
    paddingVertical: theme.space.label,
  },
});
