import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { IconMoreDots } from '@/icons/records';
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/news';
import { readFrom } from '@/records/readFrom';
import { tellRemoved } from '@/records/stored';
import { usePages } from '@/records/usePages';
import { useRemoval } from '@/records/useRemoval';
import { formatWithShopFormats } from '@/services/dates';
import { gotoRoute, type PropsOf } from '@/services/navigation';
import { selectors } from '@/state';
import { isSet } from '@/state/rows';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';
import { PagedList } from '@/ui/lists/PagedList';
import { ListPage } from '@/ui/pages/ListPage';
import { offerActions } from '@/ui/showActionSheet';
import { ArticleRow } from '../ArticleRow';
import type { Information } from '../props';
import { categoryOf } from './categoryOf';
import { readMessage } from './readMessage';
import { mayChange } from './rights';

/** The announcements in a chat room. */
export default function AnnouncementList({ componentId, room }: PropsOf<'ANNOUNCEMENT_LIST'>) {
  const { formatMessage } = useIntl();
  const canChange = mayChange(room, useSelector(selectors.getUserOrganization));
  const announcements = usePages({ path: 'message/message-list', kind: 'post' });
  const { remove } = useRemoval();
  const format = `HH:mm ${formatMessage(Common.date_format).replaceAll('-', '/')}`;

  const onDelete = (announcement: Information) =>
    remove({
      question: formatMessage(Lists.confirm_delete),
      seen: {
        shown: announcement,
        read: readFrom('message/detail', { id: announcement.id }),
        toValues: readMessage,
      },
      path: 'message/message-delete',
      body: { id: announcement.id },
      onRemoved: () => tellRemoved('post', announcement.id),
    });
  const offer = (announcement: Information) =>
    offerActions([
      { label: Common.edit, onPress: () => gotoRoute('ANNOUNCEMENT_FORM', { announcement, room }) },
      { label: Common.delete, onPress: () => onDelete(announcement), isDanger: true },
    ]);

  return (
    <ListPage componentId={componentId} title={formatMessage(Messages.announcements)}>
      <PagedList
        pages={announcements}
        renderRow={announcement => (
          <ArticleRow
            title={categoryOf(announcement)?.name}
            note={readMessage(announcement)}
            author={announcement.created_user}
            day={announcement.created_at && formatWithShopFormats(announcement.created_at).format(format)}
            isMarked={isSet(announcement.is_pin)}
            onPress={() => gotoRoute('ANNOUNCEMENT_FORM', { announcement, room, viewOnly: true })}
            aside={
              canChange && (
                <Pressable
                  aria-label={`${formatMessage(Common.more)}: ${readMessage(announcement)}`}
                  onPress={() => void offer(announcement)}
                  style={styles.more}
                >
                  <IconMoreDots color={theme.colorSecondary} />
                </Pressable>
              )
            }
          />
        )}
      />
    </ListPage>
  );
}

const styles = StyleSheet.create({
  more: { width: theme.touch, height: theme.touch, alignItems: 'flex-end', justifyContent: 'center' },
});
