import { useEffect } from 'react';
import { permissions } from '@/platform/permissions';
import { notify } from '@/services/crashReporter';
import { back, gotoRoute } from '@/services/navigation';

async function askForNotifications() {
  const status = await permissions.checkNotifications();
  if (status !== 'denied' && status !== 'blocked') return;
  const close = () => back();
  gotoRoute('PERMISSION_ASKING', { onSkip: close, onFinish: close });
}

/** Without the permission nobody would see the reminders of shifts. */
export const useNotificationPermission = () =>
  useEffect(() => {
    askForNotifications().catch(notify);
  }, []);
