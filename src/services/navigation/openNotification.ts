import { isRegistered } from '@/platform/navigation';
import type { NotificationData } from '@/state';
import { gotoRoute } from '.';
import { type ScreenId, ScreenIds } from './screenIds';

const requestScreens: Readonly<Record<string, ScreenId>> = {
  overtime: 'DETAIL_OVERTIME_REQUEST',
  advance: 'DETAIL_ADVANCE_REQUEST',
  discipline: 'DETAIL_ADVANCE_REQUEST',
  bonus: 'DETAIL_ADVANCE_REQUEST',
};

/** Notifications name a screen by its key in `ScreenIds`, which can differ from its id. */
const byConstant: Readonly<Record<string, ScreenId>> = ScreenIds;

/** Opens the screen that a notification names, if there is one. */
export function openNotification(notification: NotificationData, componentId?: string) {
  const { activity, data } = notification;
  const type = String(data?.type);
  if (activity === 'LEAVE_APPLICATION_DETAIL' || (activity === 'REQUEST_DETAIL' && type === 'onleave'))
    return gotoRoute('LEAVE_APPLICATION_DETAIL', { componentId, data });
  if (activity === 'REQUEST_DETAIL')
    return gotoRoute(requestScreens[type] ?? 'REQUEST_DETAIL', { componentId, requestInfo: data });
  if (activity === 'DETAIL_WORK_SCHEDULE') return gotoRoute(activity, { componentId, data });
  const screen = activity && Object.hasOwn(byConstant, activity) && byConstant[activity];
  if (screen && isRegistered(screen)) gotoRoute(screen, { ...notification, ...data, componentId });
}
