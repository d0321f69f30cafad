import { pagePermission } from '../permissions/pagePermission';
import { toFix } from './toFix';
import type { Fix, Position } from './types';

const { geolocation } = navigator;

const read = (timeout: number) =>
  new Promise<Fix>((resolve, reject) =>
    geolocation.getCurrentPosition(reading => resolve(toFix(reading)), reject, {
      enableHighAccuracy: true,
      timeout,
    }),
  );

/** `GeolocationPositionError.PERMISSION_DENIED`, which not every browser has under this name. */
const PERMISSION_DENIED = 1;

/** The first reading makes the browser ask. Most report the answer long before there is a position. */
const isAllowed = () =>
  new Promise<boolean>(resolve => {
    read(5000).then(
      () => resolve(true),
      // If the position takes too long, permission was still given.
      ({ code }: GeolocationPositionError) => resolve(code !== PERMISSION_DENIED),
    );
    navigator.permissions?.query({ name: 'geolocation' }).then(
      status => {
        status.onchange = () => resolve(status.state === 'granted');
      },
      () => {},
    );
  });

export const position: Position = {
  permission: pagePermission('geolocation', !!geolocation && isSecureContext, isAllowed),
  read,
  watch(onFix, onFail) {
    const id = geolocation.watchPosition(reading => onFix(toFix(reading)), onFail, {
      enableHighAccuracy: true,
    });
    return () => geolocation.clearWatch(id);
  },
};
