import type { NotificationData } from '@/state';
import { openScreen, type ScreenId } from '.';
import { readNotification } from './screenTable';

const requestScreens: Readonly<Record<string, ScreenId>> = {
  onleave: 'LEAVE_APPLICATION_DETAIL',
  overtime: 'DETAIL_OVERTIME_REQUEST',
  advance: 'DETAIL_ADVANCE_REQUEST',
  discipline: 'DETAIL_ADVANCE_REQUEST',
  bonus: 'DETAIL_ADVANCE_REQUEST',
};

/** Names that notifications have for some screens. */
const otherNames: Readonly<Record<string, ScreenId>> = {
  EMPLOYEES: 'TAB_EMPLOYEES',
  CALENDAR: 'TAB_CALENDAR',
};

function findScreen({ activity = '', data }: NotificationData) {
  const type = String(data?.type);
  const names = activity === 'REQUEST_DETAIL' ? requestScreens : otherNames;
  const name = activity === 'REQUEST_DETAIL' ? type : activity;
  return (Object.hasOwn(names, name) ? names[name] : activity) as ScreenId;
}

/** Opens the screen that a notification names, if that screen can be opened from outside. */
export function openNotification(notification: NotificationData, componentId?: string) {
  const screen = findScreen(notification);
  const props = readNotification(screen, notification.data);
  if (props) openScreen(screen, { ...props, componentId });
}
