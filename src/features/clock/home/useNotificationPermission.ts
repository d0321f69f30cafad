import { useEffect } from 'react';
import { permissions } from '@/platform/permissions';
import { storage } from '@/platform/storage';
import { back, gotoRoute } from '@/services/navigation';
import { notify } from '@/services/reporting/crashReporter';
import { StorageKeys } from '@/services/storageKeys';

/** Who has refused for good learns once what they miss. */
async function isNews() {
  const isKnown = await storage.getItem(StorageKeys.REQUEST_NOTIFICATION_PERMISSION);
  await storage.setItem(StorageKeys.REQUEST_NOTIFICATION_PERMISSION, '1');
  return !isKnown;
}

async function askForNotifications() {
  const status = await permissions.checkNotifications();
  if (status !== 'denied' && !(status === 'blocked' && (await isNews()))) return;
  const close = () => back();
  gotoRoute('PERMISSION_ASKING', { onSkip: close, onFinish: close });
}

/** Without the permission nobody would see the reminders of shifts. */
export const useNotificationPermission = () =>
  useEffect(() => {
    askForNotifications().catch(notify);
  }, []);
