import { StyleSheet, View } from 'react-native';
import { IconMarkRead, IconMarkUnread } from '@/icons/notifications';
import { IconTrash } from '@/icons/signs';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/notifications';
import { getHumanDay } from '@/services/dates/dayLabels';
import type { NotificationItem } from '@/state';
import { theme } from '@/theme';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { useToday } from '@/ui/useToday';
import { NotificationPicture } from './NotificationPicture';
import { readTitle } from './readTitle';
import { SwipeRow } from './SwipeRow';

interface Props {
  readonly item: NotificationItem;
  readonly onPress: () => void;
  readonly onToggleRead: () => void;
  readonly onDelete: () => void;
}

export function NotificationRow({ item, onPress, onToggleRead, onDelete }: Props) {
  const { formatMessage } = useIntl();
  const today = useToday();
  const isRead = item.is_read === 1;
  const name = item.created_user_obj?.name;
  const text = (
    <Text look="note" color="neutral80" numberOfLines={3} style={styles.text}>
      {readTitle(item)}
    </Text>
  );
  const actions = [
    {
      label: formatMessage(isRead ? Messages.unread : Messages.read),
      Icon: isRead ? IconMarkUnread : IconMarkRead,
      color: theme.colorPrimary,
      onPress: onToggleRead,
    },
    { label: formatMessage(Common.delete), Icon: IconTrash, color: theme.colorError, onPress: onDelete },
  ];
  return (
    <SwipeRow
      key={item.id}
      id={String(item.id)}
      name={item.title ?? ''}
      actions={actions}
      onPress={onPress}
      style={[styles.row, !isRead && styles.unread]}
    >
      <NotificationPicture item={item} />
      <View style={styles.texts}>
        <View style={styles.line}>
          {name ? (
            <Text bold={!isRead} color="secondary" numberOfLines={1} style={styles.text}>
              {name}
            </Text>
          ) : (
            text
          )}
          <Text look="caption" bold={!isRead} color={isRead ? 'neutral60' : 'primary'} style={styles.time}>
            {item.created_at && getHumanDay(item.created_at, today)}
          </Text>
        </View>
        {name ? text : null}
      </View>
    </SwipeRow>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: theme.space.page,
    paddingHorizontal: theme.space.page,
    paddingVertical: theme.space.card,
    borderBottomWidth: 1,
    borderColor: theme.colorNeutral10,
    backgroundColor: theme.white,
  },
  unread: { backgroundColor: theme.colorPrimary20 },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'baseline', gap: theme.space.label },
  text: { flexShrink: 1, flexGrow: 1 },
  time: { flexShrink: 0 },
});
