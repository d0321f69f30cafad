import { useEffect } from 'react';
import { permissions } from '@/platform/permissions';
import { back, gotoRoute } from '@/services/navigation';
import { notify } from '@/services/reporting/crashReporter';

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
