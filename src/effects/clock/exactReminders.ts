import { AppState } from 'react-native';
import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/reminders';
import { config } from '@/platform/config';
import { permissions } from '@/platform/permissions';
import { storage } from '@/platform/storage';
import { askWhether } from '@/services/notices/ask';
import { StorageKeys } from '@/services/storageKeys';

/** Without the permission for notifications there are no reminders that could be late. */
const areLate = async () =>
  (await permissions.alarms.check()) === 'denied' && (await permissions.checkNotifications()) === 'granted';

/** Explains, once, what makes reminders come on time. Returns whether the user has just allowed it. */
export async function askForExactReminders() {
  // The system also starts the app without a window, where nobody would see the question.
  if (AppState.currentState === 'background') return false;
  if (!(await areLate()) || (await storage.getItem(StorageKeys.EXACT_REMINDERS_EXPLAINED))) return false;
  await storage.setItem(StorageKeys.EXACT_REMINDERS_EXPLAINED, '1');
  const { formatMessage } = getIntl();
  const isAgreed = await askWhether({
    title: formatMessage(Messages.late_reminders),
    content: formatMessage(Messages.late_reminders_description, { app: config.APP_DISPLAY_NAME }),
    leftButtonText: formatMessage(Common.setting),
    rightButtonText: formatMessage(Common.skip),
  });
  return isAgreed && (await permissions.alarms.request()) === 'granted';
}
