import { pagePermission } from './pagePermission';
import type { Fix, Position } from './position.types';
import { toFix } from './toFix';

const { geolocation } = navigator;

const read = (timeout: number) =>
  new Promise<Fix>((resolve, reject) =>
    geolocation.getCurrentPosition(reading => resolve(toFix(reading)), reject, {
      enableHighAccuracy: true,
      timeout,
    }),
  );

/** A position that doesn't come in time was still allowed. */
const isLet = () =>
  read(5000).then(
    () => true,
    ({ code }: GeolocationPositionError) => code !== GeolocationPositionError.PERMISSION_DENIED,
  );

export const position: Position = {
  permission: pagePermission('geolocation', !!geolocation && isSecureContext, isLet),
  read,
  watch(onFix, onFail) {
    const id = geolocation.watchPosition(reading => onFix(toFix(reading)), onFail, {
      enableHighAccuracy: true,
    });
    return () => geolocation.clearWatch(id);
  },
};
