import { call, put } from 'typed-redux-saga';
import { navigation } from '@/platform/navigation';
import { fetchUnreadCount, markNotification, reloadNotifications } from '@/services/notifications';
import { actions, type Taken } from '@/state';

/** Asks the service after each change: counting along would miss what arrives at the same time. */
export function* countUnread() {
  const { data } = yield* call(fetchUnreadCount);
  if (!data) return;
  const count = data.unread_count ?? 0;
  yield* put(actions.getNumberOfNotificationSuccess(count));
  navigation.mergeOptions('TAB_NOTIFICATIONS', { badge: count > 0 ? String(count) : undefined });
}

export function* readOpened({ payload: { id } }: Taken<'MARK_NOTIFICATION_AS_READ_REQUEST'>) {
  if (!id) return;
  yield* call(markNotification, id, 1);
  yield* call(reloadNotifications);
  yield* countUnread();
}
