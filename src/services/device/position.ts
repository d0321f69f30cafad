import type { PermissionStatus } from '@/platform/permissions/types';
import { position } from '@/platform/position';
import type { Fix } from '@/platform/position/types';
import { startStopwatch } from '../dates/stopwatch';
import { warn } from '../reporting/warn';

const REUSED_MS = 120_000;
const LONGEST_MS = 5000;

let currentLocation: Fix | undefined;
let getAge = startStopwatch();

/** Remembers the last position that a map has shown. Call it without one when permission is gone. */
export const setCurrentLocation = (fix?: Fix) => {
  currentLocation = fix;
  getAge = startStopwatch();
};

/** A clock that was set back must not make an old position look new. */
const isRecent = ({ timestamp }: Fix) => Math.abs(Date.now() - timestamp) < REUSED_MS && getAge() < REUSED_MS;

export const checkLocationPermission = () => position.permission.check();
const requestLocationPermission = () => position.permission.request();

/** Only asks for permission if that can change anything. */
export async function requestLocationPermissionWithCheck() {
  const status = await checkLocationPermission();
  return status === 'denied' ? requestLocationPermission() : status;
}

export const isPermissionGranted = (status: PermissionStatus) => status === 'granted' || status === 'limited';

export const isLocationGranted = async () => isPermissionGranted(await checkLocationPermission());

let reading: Promise<Fix> | undefined;

/** Calls share a reading that is already running, so that their waiting times don't add up. */
function read() {
  reading ??= position.read(LONGEST_MS).finally(() => {
    reading = undefined;
  });
  return reading;
}

/** The current position. Undefined without permission, or if it takes too long. Never rejects. */
export async function executeGetUserLocation(): Promise<Fix | undefined> {
  try {
    if (!(await isLocationGranted())) return undefined;
    if (currentLocation && isRecent(currentLocation)) return currentLocation;
    return await read();
  } catch (error) {
    warn('executeGetUserLocation', error);
    return undefined;
  }
}
