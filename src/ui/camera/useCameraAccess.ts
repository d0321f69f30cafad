import { useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';
import { cameraPermission } from '@/platform/camera/permission';
import { links } from '@/platform/links';
import type { PermissionStatus } from '@/platform/permissions.types';
import { warn } from '@/services/warn';

/** Whether the camera may be used; undefined until that is known. Asks for the permission if it can. */
export function useCameraAccess() {
  const [status, setStatus] = useState<PermissionStatus>();

  const check = () => cameraPermission.check().then(setStatus, warn);
  const ask = () => cameraPermission.request().then(setStatus, warn);
  const recheck = useEffectEvent(() => void check());
  const checkAtStart = useEffectEvent(async () => {
    const found = await cameraPermission.check();
    setStatus(found);
    if (found === 'denied') await ask();
  });

  useEffect(() => {
    checkAtStart().catch(error => {
      warn('The camera permission is not known', error);
      setStatus('denied');
    });
    // The user may have changed the permission in the system settings.
    const watch = AppState.addEventListener('change', state => {
      if (state === 'active') recheck();
    });
    return () => watch.remove();
  }, []);

  return { status, ask: () => void (status === 'blocked' ? links.openAppSettings().then(check) : ask()) };
}
