import { StyleSheet, View } from 'react-native';
import { IconMoreDots } from '@/icons/records';
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/notifications';
import { openNotification } from '@/services/navigation/openNotification';
import { showBriefMessage } from '@/services/notices';
import type { NotificationItem } from '@/state';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';
import { PagedList } from '@/ui/lists/PagedList';
import { SectionTitle } from '@/ui/SectionTitle';
import { offerActions } from '@/ui/showActionSheet';
import { EmptyState } from '@/ui/states/EmptyState';
import { NotificationRow } from './NotificationRow';
import { useNotifications } from './useNotifications';
import type { Shown } from './useSeen';

/** What the service has told the user. */
export function Notifications(shown: Shown) {
  const { formatMessage } = useIntl();
  const { pages, mark, markAll, askAndDelete } = useNotifications(shown);

  function open(item: NotificationItem) {
    if (!item.data?.activity) return;
    if (item.is_read !== 1) void mark(item, 1);
    if (!openNotification(item.data)) showBriefMessage(formatMessage(Messages.cannot_open));
  }

  const more = (
    <Pressable
      aria-label={formatMessage(Common.more)}
      onPress={() => void offerActions([{ label: Messages.mark_all_as_read, onPress: markAll }])}
      style={styles.more}
    >
      <IconMoreDots color={theme.colorSecondary} />
    </Pressable>
  );
  const none = shown.filter ? Lists.no_results : Messages.list_notification_empty;
  return (
    <PagedList
      pages={pages}
      header={
        pages.rows.length > 0 && (
          <View style={styles.head}>
            <SectionTitle title={formatMessage(Messages.new_notification)} right={more} />
          </View>
        )
      }
      empty={<EmptyState emptyLabel={formatMessage(none)} />}
      renderRow={item => (
        <NotificationRow
          item={item}
          onPress={() => open(item)}
          onToggleRead={() => void mark(item, item.is_read === 1 ? 0 : 1)}
          onDelete={() => void askAndDelete(item)}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  head: { paddingLeft: theme.space.page, paddingVertical: theme.space.card },
  more: { width: 56, height: theme.touch, alignItems: 'center', justifyContent: 'center' },
});
