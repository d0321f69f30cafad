import type { PermissionStatus } from '@/platform/permissions.types';
import { position } from '@/platform/position';
import type { Fix } from '@/platform/position.types';
import { warn } from './warn';

const REUSED_MS = 120_000;
const LONGEST_MS = 5000;

let currentLocation: Fix | undefined;

/** The last position that a map has shown; nothing once the permission is gone. */
export const setCurrentLocation = (fix?: Fix) => {
  currentLocation = fix;
};

export const checkLocationPermission = () => position.permission.check();
export const requestLocationPermission = () => position.permission.request();

/** Asks only where asking can change something. */
export async function requestLocationPermissionWithCheck() {
  const status = await checkLocationPermission();
  return status === 'denied' ? requestLocationPermission() : status;
}

export const isPermissionGranted = (status: PermissionStatus) => status === 'granted' || status === 'limited';

export const isLocationGranted = async () => isPermissionGranted(await checkLocationPermission());

let reading: Promise<Fix> | undefined;

/** Who asks while the device still looks for its position waits for the same answer: the waits don't add up. */
function read() {
  reading ??= position.read(LONGEST_MS).finally(() => {
    reading = undefined;
  });
  return reading;
}

/** Where the device is now; nothing without the permission or when no position comes in time. Never rejects. */
export async function executeGetUserLocation(): Promise<Fix | undefined> {
  try {
    if (!(await isLocationGranted())) return undefined;
    if (currentLocation && Date.now() - currentLocation.timestamp < REUSED_MS) return currentLocation;
    return await read();
  } catch (error) {
    warn('executeGetUserLocation', error);
    return undefined;
  }
}
