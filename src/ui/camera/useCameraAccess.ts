import { useEffect, useEffectEvent, useState } from 'react';
import { cameraPermission } from '@/platform/camera/permission';
import { links } from '@/platform/links';
import type { PermissionStatus } from '@/platform/permissions/types';
import { warn } from '@/services/reporting/warn';
import { useForeground } from '../useForeground';

/** Whether the camera may be used; undefined until that is known. Asks for the permission if it can. */
export function useCameraAccess() {
  const [status, setStatus] = useState<PermissionStatus>();

  const check = () => cameraPermission.check().then(setStatus, warn);
  const ask = () => cameraPermission.request().then(setStatus, warn);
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
  }, []);
  useForeground(() => void check());

  return { status, ask: () => void (status === 'blocked' ? links.openAppSettings().then(check) : ask()) };
}
