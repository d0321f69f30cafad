import { useEffect, useEffectEvent, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/notifications';
import { getComponentId } from '@/services/navigation';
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
import { type Query, usePages } from '@/ui/lists/usePages';
import { useReappearance } from '@/ui/useReappearance';

/** The next visit begins with these, until the service has sent the current ones. */
const KEPT = 20;

export interface Shown {
  readonly componentId: string;
  /** No other tab hides the list. */
  readonly isShown: boolean;
  /** Undefined as long as nobody has filtered the list. */
  readonly filter?: Query;
}

/** The notifications of the user. They count as read once their first page has been there to see. */
export function useNotifications({ componentId, isShown, filter }: Shown) {
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  const pages = usePages({
    path: NOTIFICATIONS,
    host: 'API_DOMAIN',
    areListsIndexed: true,
    query: { fix_result: 1, ...(filter ?? { is_active: 1 }) },
    kept: useSelector(selectors.getDataNotification).items,
  });
  const { rows, loading, failure, isStale, reload, update, remove } = pages;

  useEffect(() => watchNotifications(reload), [reload]);
  const isCurrent = !filter && !loading && !failure && !isStale;
  /** What the service knows to be read, while the list still shows it as new. */
  const seen = useRef<readonly NotificationItem[]>(undefined);
  const keep = useEffectEvent(() => {
    if (!isCurrent) return;
    const items = rows
      .slice(0, KEPT)
      .map(item => (seen.current?.includes(item) ? { ...item, is_read: 1 } : item));
    dispatch(actions.getListDataNotificationSuccess({ items }));
  });
  useEffect(() => keep(), [rows]);

  /** Once a visit only: people may set some back to unread. */
  const see = useEffectEvent(async () => {
    if (seen.current || !isCurrent || !isShown || getComponentId() !== componentId) return;
    seen.current = [];
    try {
      await markAllNotifications();
    } catch {
      seen.current = undefined;
      return;
    }
    seen.current = rows;
    keep();
    dispatch(actions.getNumberOfNotification());
  });
  useEffect(() => void see(), [isCurrent, isShown]);
  useReappearance(componentId, see);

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
