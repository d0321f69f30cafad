import { AppState, Platform } from 'react-native';
import type { PermissionStatus } from '@/platform/permissions/types';
import { position } from '@/platform/position';
import type { Fix } from '@/platform/position/types';
import { startStopwatch } from '../dates/stopwatch';
import { ask } from '../notices/ask';
import { withoutSpinner } from '../notices/overlays';
import { warn } from '../reporting/warn';
import { perSession } from '../session/perSession';

const REUSED_MS = 120_000;
const LONGEST_MS = 5000;

let currentLocation: Fix | undefined;
let getAge = startStopwatch();

/** Remembers the last position that a map has shown. Call it without one when permission is gone, or they have moved. */
export const setCurrentLocation = (fix?: Fix) => {
  currentLocation = fix;
  getAge = startStopwatch();
};

/** A clock that was set back must not make an old position look new. */
const isRecent = ({ timestamp }: Fix) => Math.abs(Date.now() - timestamp) < REUSED_MS && getAge() < REUSED_MS;

export const checkLocationPermission = () => position.permission.check();

/** Whoever signs in next may want to be asked. */
const getAnswer = perSession(() => ({ hasSkipped: false }));

/** Google wants people to agree before the system asks. Apple wants nothing that could keep them from its question. */
async function isAgreed(isTapped: boolean) {
  if (Platform.OS !== 'android') return true;
  const answer = getAnswer();
  if (answer.hasSkipped && !isTapped) return false;
  answer.hasSkipped = !(await ask<boolean>('POSITION_DISCLOSURE'));
  return !answer.hasSkipped;
}

async function request(isTapped: boolean): Promise<PermissionStatus> {
  const isSeen = AppState.currentState !== 'background';
  return isSeen && (await isAgreed(isTapped)) ? position.permission.request() : 'denied';
}

let asking: ReturnType<typeof request> | undefined;

/**
 * Only asks for permission if that can change anything. Who has skipped the question is only asked again when they tap
 * for it, or after the next start.
 */
export async function requestLocationPermissionWithCheck(isTapped = false) {
  const status = await checkLocationPermission();
  if (status !== 'denied') return status;
  asking ??= request(isTapped).finally(() => {
    asking = undefined;
  });
  const answer = asking;
  return withoutSpinner(() => answer);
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
