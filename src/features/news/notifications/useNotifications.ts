import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/notifications';
import { usePages } from '@/records/usePages';
import { askIfSure } from '@/services/notices/ask';
import { tellFailure } from '@/services/notices/failures';
import {
  deleteNotification,
  markAllNotifications,
  markNotification,
  NOTIFICATIONS,
  watchNotifications,
} from '@/services/notifications';
import { actions, type NotificationItem, selectors } from '@/state';
import { useIntl } from '@/ui/intl';
import { type Shown, useSeen } from './useSeen';

/** The notifications of the user. */
export function useNotifications(shown: Shown) {
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  const pages = usePages({
    path: NOTIFICATIONS,
    host: 'API_DOMAIN',
    areListsIndexed: true,
    query: { fix_result: 1, ...(shown.filter ?? { is_active: 1 }) },
    kept: useSelector(selectors.getDataNotification).items,
  });
  const { reload, renew, update, remove } = pages;
  useEffect(() => watchNotifications(renew), [renew]);
  useSeen(shown, pages);

  /** Several can run at once. The count is asked for, as others may have arrived in the meantime. */
  async function change(send: () => Promise<unknown>, onSent: () => void) {
    try {
      await send();
    } catch (error) {
      return tellFailure(error, true);
    }
    onSent();
    dispatch(actions.getNumberOfNotification());
  }

  function mark(item: NotificationItem, is_read: 0 | 1) {
    return change(
      () => markNotification(item.id, is_read),
      () => update({ ...item, is_read }),
    );
  }

  async function askAndDelete(item: NotificationItem) {
    const name = formatMessage(Messages.notification_confirm_remove);
    if (!(await askIfSure(formatMessage(Lists.do_you_want_to_delete, { name })))) return;
    await change(
      () => deleteNotification(item.id),
      () => remove(item),
    );
  }

  return { pages, mark, askAndDelete, markAll: () => change(markAllNotifications, reload) };
}
