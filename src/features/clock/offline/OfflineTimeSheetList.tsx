import { useDeferredValue, useEffect } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Messages } from '@/messages/offlineClock';
import { actions, selectors } from '@/state';
import { theme } from '@/theme';
import { useTopBar } from '@/ui/bars/useTopBar';
import { AppButton } from '@/ui/buttons/Button';
import { useIntl } from '@/ui/intl';
import { useSafeArea } from '@/ui/safeArea';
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
  <Text role="heading" weight="bold" color="secondary" style={styles.day}>
    {title}
  </Text>
);

function Progress() {
  const { isSyncing, percent } = useSelector(selectors.getSyncingAllStatus);
  return isSyncing && percent !== undefined && <ProgressLineBar percent={percent} />;
}

/** The records that wait on the device, by day. */
export default function OfflineTimeSheetList({ componentId }: { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  const { bottom } = useSafeArea();
  const dispatch = useDispatch();
  // Each record that is sent moves all rows below it. Deferred, they are rendered in small steps between
  // frames.
  const days = Object.entries(useDeferredValue(useSelector(selectors.getOfflineTimeSheetData)));
  useTopBar(componentId, {
    visible: true,
    title: formatMessage(Messages.offline_data),
  });
  useEffect(() => void dispatch(actions.queryOfflineDataTimeSheet()), [dispatch]);

  return (
    <View style={styles.screen}>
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
      <View style={[styles.footer, { paddingBottom: theme.contentPadding + bottom }]}>
        <Progress />
        <AppButton
          label={formatMessage(Messages.sync_all)}
          onPress={() => dispatch(actions.syncOfflineTimeSheet({ isAll: true }))}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.white },
  list: { flexGrow: 1, paddingBottom: theme.contentPadding },
  day: { padding: theme.contentPadding, paddingBottom: 8 },
  footer: { gap: 12, padding: theme.contentPadding },
});
