import { useDeferredValue, useEffect } from 'react';
import { SectionList, StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Messages } from '@/messages/offlineClock';
import { writeDate } from '@/services/dates';
import { actions, selectors } from '@/state';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { useIntl } from '@/ui/intl';
import { ListPage } from '@/ui/pages/ListPage';
import { EmptyState } from '@/ui/states/EmptyState';
import { ProgressLineBar } from '@/ui/states/ProgressLineBar';
import { Text } from '@/ui/Text';
import { WaitingClock } from './WaitingClock';

declare module '@/services/navigation' {
  interface ScreenProps {
    OFFLINE_TIMESHEET_LIST: object;
  }
}

const Day = ({ title }: { readonly title: string }) => (
  <Text role="heading" bold color="secondary" style={styles.day}>
    {writeDate(title, 'DD/MM/YYYY')}
  </Text>
);

function Progress() {
  const { isSyncing, percent } = useSelector(selectors.getSyncingAllStatus);
  return isSyncing && percent !== undefined && <ProgressLineBar percent={percent} style={styles.progress} />;
}

/** The records that wait on the device, by day. */
export default function OfflineTimeSheetList({ componentId }: { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  // Each record that is sent moves all rows below it. Deferred, they are rendered in small steps between
  // frames.
  const days = Object.entries(useDeferredValue(useSelector(selectors.getOfflineTimeSheetData)));
  useEffect(() => void dispatch(actions.queryOfflineDataTimeSheet()), [dispatch]);

  return (
    <ListPage
      componentId={componentId}
      title={formatMessage(Messages.offline_data)}
      foot={
        <AppButton
          label={formatMessage(Messages.sync_all)}
          onPress={() => dispatch(actions.syncOfflineTimeSheet({ isAll: true }))}
          style={styles.send}
        />
      }
    >
      <SectionList
        sections={days.map(([title, data]) => ({ title, data }))}
        keyExtractor={({ id }) => id}
        stickySectionHeadersEnabled={false}
        // Counted in screen heights. While many records are sent, each of them makes all rendered rows lay
        // out again.
        windowSize={3}
        renderSectionHeader={({ section }) => <Day title={section.title} />}
        renderItem={({ item, index, section }) => (
          <WaitingClock event={item} isLast={index === section.data.length - 1} />
        )}
        ListEmptyComponent={<EmptyState emptyLabel={formatMessage(Messages.have_no_offline_data)} />}
        contentContainerStyle={styles.list}
      />
      <Progress />
    </ListPage>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingBottom: theme.space.page },
  day: { padding: theme.space.page, paddingBottom: theme.space.label },
  progress: { paddingHorizontal: theme.space.page, paddingBottom: theme.space.label },
  send: { flex: 1 },
});
