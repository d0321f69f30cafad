import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { navigation } from '@/platform/navigation';
import type { NotificationData } from '@/state';
import { showBriefMessage } from '../notices';
import { getComponentId, leaveScreen, openScreen, type ScreenId } from '.';
import { screensOf } from './requestScreens';
import { mayOpen, readNotification } from './screenTable';

/** Names that notifications have for some screens. */
const otherNames: Readonly<Record<string, ScreenId>> = {
  EMPLOYEES: 'TAB_EMPLOYEES',
  CALENDAR: 'TAB_CALENDAR',
};

function findScreen({ activity = '', data }: NotificationData) {
  if (activity === 'REQUEST_DETAIL') return screensOf(data?.type).detail;
  return (Object.hasOwn(otherNames, activity) ? otherNames[activity] : activity) as ScreenId;
}

/** A screen's props stand beside the record that it shows, or within it. The other fields describe the notification. */
const fieldsOf = ({ id, type, activity, ...props }: NotificationData) => ({ ...props, ...props.data });

/**
 * Opens the screen that a notification names, or says that the user lacks the right to. Returns false if that
 * screen can't be opened from outside.
 */
export function openNotification(notification: NotificationData, componentId?: string) {
  const screen = findScreen(notification);
  if (navigation.showTab(screen)) {
    // Something entered there would be lost: it asks.
    if (getComponentId() !== screen) leaveScreen();
    return true;
  }
  const props = readNotification(screen, fieldsOf(notification));
  if (!props) return false;
  if (mayOpen(screen)) openScreen(screen, { ...props, componentId });
  else showBriefMessage(getIntl().formatMessage(Messages.you_not_have_permission_for_this_action));
  return true;
}
