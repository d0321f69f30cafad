import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { links } from '@/platform/links';
import { push } from '@/platform/notifications/push';
import { permissions } from '@/platform/permissions';
import type { PermissionStatus } from '@/platform/permissions/types';
import { storage } from '@/platform/storage';
import { gotoPhoneInput } from '@/services/navigation';
import { notify } from '@/services/reporting/crashReporter';
import { StorageKeys } from '@/services/storageKeys';
import { useForeground } from '@/ui/useForeground';
import type { PermissionAskingProps } from './props';

const gotoEntry = () => gotoPhoneInput();

export function usePermissionAsking({ onSkip = gotoEntry, onFinish = gotoEntry }: PermissionAskingProps) {
  const isLeft = useRef(false);
  const [isBlocked, setIsBlocked] = useState(false);
  // Apple wants everybody to reach its question, and no button before it that seems to answer it.
  const isPlain = Platform.OS === 'ios' && !isBlocked;

  /** Runs only once: two checks may finish together, and a second call would close the screen below. */
  const leave = (goOn: () => void) => {
    if (isLeft.current) return;
    isLeft.current = true;
    goOn();
  };
  const finishWhenSettled = (status: PermissionStatus) => {
    setIsBlocked(status === 'blocked');
    if (status !== 'denied' && status !== 'blocked') leave(() => onFinish(status));
  };
  const checkPermission = () => void permissions.checkNotifications().then(finishWhenSettled).catch(notify);

  const checkAtStart = useEffectEvent(checkPermission);
  useEffect(() => checkAtStart(), []);
  // Both the system's prompt and its settings move the app to the background and back.
  useForeground(checkPermission);

  async function ask() {
    const status = await permissions.checkNotifications();
    if (status === 'blocked') return links.openAppSettings();
    if (status !== 'denied') return finishWhenSettled(status);
    storage.setItem(StorageKeys.REQUEST_NOTIFICATION_PERMISSION, '1').catch(notify);
    await push.askPermission();
    if (isPlain) leave(onSkip);
  }

  return {
    isPlain,
    requestNotificationPermission: () => void ask().catch(notify),
    skipAsking: () => leave(onSkip),
  };
}
