import type { NotificationData } from '@/state';
import { openScreen, type ScreenId } from '.';
import { screensOf } from './requestScreens';
import { readNotification } from './screenTable';

/** Names that notifications have for some screens. */
const otherNames: Readonly<Record<string, ScreenId>> = {
  EMPLOYEES: 'TAB_EMPLOYEES',
  CALENDAR: 'TAB_CALENDAR',
};

function findScreen({ activity = '', data }: NotificationData) {
  if (activity === 'REQUEST_DETAIL') return screensOf(data?.type).detail;
  return (Object.hasOwn(otherNames, activity) ? otherNames[activity] : activity) as ScreenId;
}

/** Opens the screen that a notification names. Returns false if that screen can't be opened from outside. */
export function openNotification(notification: NotificationData, componentId?: string) {
  const screen = findScreen(notification);
  const props = readNotification(screen, notification.data);
  if (!props) return false;
  openScreen(screen, { ...props, componentId });
  return true;
}
