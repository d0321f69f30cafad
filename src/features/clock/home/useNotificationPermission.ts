import { useEffect } from 'react';
import { permissions } from '@/platform/permissions';
import { storage } from '@/platform/storage';
import { back, getComponentId, gotoRoute } from '@/services/navigation';
import { notify } from '@/services/reporting/crashReporter';
import { StorageKeys } from '@/services/storageKeys';

async function askForNotifications() {
  const status = await permissions.checkNotifications();
  if (status !== 'denied' && status !== 'blocked') return;
  // Who has answered once, whatever it was, just wants to clock in the next morning.
  if (await storage.getItem(StorageKeys.NOTIFICATIONS_OFFERED)) return;
  const close = () => {
    storage.setItem(StorageKeys.NOTIFICATIONS_OFFERED, '1').catch(notify);
    back(id);
  };
  gotoRoute('PERMISSION_ASKING', { onSkip: close, onFinish: close });
  // A new company's first form may open above it before people have answered.
  const id = getComponentId();
}

/** Without the permission nobody would see the reminders of shifts. */
export const useNotificationPermission = () =>
  useEffect(() => {
    askForNotifications().catch(notify);
  }, []);
