import { call, put, select } from 'typed-redux-saga';
import { navigation } from '@/platform/navigation';
import { notify } from '@/services/reporting/crashReporter';
import { getRequest, put as putRequest } from '@/services/rest/restClient';
import { actions, type Id, selectors, type Taken } from '@/state';
import type { NotificationPage, NotificationQuery } from '@/state/application';

const PATH = 'notification/api/v1/notifications';
const host = 'API_DOMAIN';

const fetchUnreadCount = () =>
  getRequest<{ readonly unread_count?: number } | undefined>(
    `${PATH}/unread-count`,
    {},
    { host, quiet: true },
  );

const fetchNotifications = ({ page = 1, source, type, isActive }: NotificationQuery = {}) =>
  getRequest<NotificationPage>(
    PATH,
    { fix_result: 1, page, source, type, is_active: isActive || undefined },
    { host, areListsIndexed: true },
  );

const markRead = (id: Id) => putRequest(`${PATH}/${encodeURIComponent(id)}`, { is_read: 1 }, { host });
const markAllRead = () => putRequest(PATH, { is_read: 1 }, { host, quiet: true });

const showBadge = (count: number) =>
  navigation.mergeOptions('TAB_NOTIFICATIONS', { badge: count > 0 ? String(count) : undefined });

export function* countUnread() {
  const { data } = yield* call(fetchUnreadCount);
  if (!data) return;
  const count = data.unread_count ?? 0;
  yield* put(actions.getNumberOfNotificationSuccess(count));
  showBadge(count);
}

export function* listNotifications({ payload }: Taken<'GET_DATA_LIST_NOTIFICATION'>) {
  try {
    const { data } = yield* call(fetchNotifications, payload);
    yield* put(actions.getListDataNotificationSuccess(data));
  } catch (error) {
    notify(error);
  }
  yield* put(actions.pullToRefreshNotification({ refresh: false }));
}

/** The service already knows about the change; this updates the count, the badge and the list. */
export function* recountUnread({ payload }: Taken<'MARK_NOTIFICATION_AS_READ_UNREAD_SUCCESS'>) {
  const { indexNoti = [], isRead, isAll } = payload;
  const unread = yield* select(selectors.getNumberOfNotification);
  const changed = unread + (isRead ? -indexNoti.length : indexNoti.length);
  const numberNoti = isAll ? 0 : Math.max(changed, 0);
  showBadge(numberNoti);
  yield* put(actions.markNotificationAsReadUnreadSuccessForReducer({ ...payload, numberNoti }));
}

export function* readOpened({ payload: { id } }: Taken<'MARK_NOTIFICATION_AS_READ_REQUEST'>) {
  if (!id) return;
  yield* call(markRead, id);
  yield* put(actions.markNotificationAsReadUnreadSuccessForReducer({ id, isRead: 1 }));
}

export function* readAll() {
  if (!(yield* select(selectors.getNumberOfNotification))) return;
  const { error_code } = yield* call(markAllRead);
  if (error_code !== 0) return;
  showBadge(0);
  yield* put(actions.markNotificationAsReadUnreadSuccessForReducer({ numberNoti: 0 }));
}
