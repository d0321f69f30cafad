import {
  getForegroundPermissionsAsync,
  type LocationPermissionResponse,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { toPermissionStatus } from '../permissions/permissionStatus';
import type { Permission } from '../permissions/types';
import { whileAsking } from '../permissions/whileAsking';

/** iPhones lend the precise position until the app ends, and would ask again at each clock. */
let hasAskedForPrecise = false;

const isApproximate = ({ granted, android, ios }: LocationPermissionResponse) =>
  granted && (android?.accuracy === 'coarse' || ios?.accuracy === 'reduced');

function toStatus(answer: LocationPermissionResponse) {
  if (!isApproximate(answer)) return toPermissionStatus(answer);
  return answer.ios && !hasAskedForPrecise ? 'denied' : 'blocked';
}

async function askForPrecise() {
  hasAskedForPrecise = true;
  const { Location } = await import('expo-location/next');
  await Location.requestForegroundPermissions();
}

async function ask() {
  const answer = await requestForegroundPermissionsAsync();
  if (!answer.ios || !isApproximate(answer) || hasAskedForPrecise) return answer;
  // Without an answer, the permission stays as it was.
  await askForPrecise().catch(() => {});
  return getForegroundPermissionsAsync();
}

export const permission: Permission = {
  check: async () => toStatus(await getForegroundPermissionsAsync()),
  request: async () => toStatus(await whileAsking(ask())),
};
