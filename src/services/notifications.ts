import { createValue } from '@/platform/value';
import type { Id } from '@/state';
import { unlessGone } from './rest/postRemoval';
import { deleteRequest, getRequest, put } from './rest/restClient';

/** The service's own notifications, which are read in the notification centre. */

export const NOTIFICATIONS = 'notification/api/v1/notifications';
const host = 'API_DOMAIN';

const pathOf = (id: Id) => `${NOTIFICATIONS}/${encodeURIComponent(id)}` as const;

export const fetchUnreadCount = () => getRequest(`${NOTIFICATIONS}/unread-count`, {}, { host, quiet: true });

export const markNotification = (id: Id, is_read: number) =>
  put(pathOf(id), { is_read }, { host, quiet: true });
export const markAllNotifications = () => put(NOTIFICATIONS, { is_read: 1 }, { host, quiet: true });
export const deleteNotification = (id: Id) =>
  unlessGone(deleteRequest(pathOf(id), undefined, { host, quiet: true }));

const changes = createValue(0);

/** Loads the open list again: one has arrived, or was read outside it. */
export const reloadNotifications = () => changes.set(changes.get() + 1);
export const watchNotifications = changes.watch;
