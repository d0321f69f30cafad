import {
  getForegroundPermissionsAsync,
  type LocationPermissionResponse,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { toPermissionStatus } from '../permissions/permissionStatus';
import type { Permission } from '../permissions/types';
import { whileAsking } from '../permissions/whileAsking';

/** Until the app ends. Otherwise people would be asked again at each clock. */
let hasAskedForPrecise = false;

const isApproximate = ({ granted, android, ios }: LocationPermissionResponse) =>
  granted && (android?.accuracy === 'coarse' || ios?.accuracy === 'reduced');

function toStatus(answer: LocationPermissionResponse) {
  if (!isApproximate(answer)) return toPermissionStatus(answer);
  return hasAskedForPrecise ? 'blocked' : 'denied';
}

/** iPhones lend it until the app ends. */
async function borrowPrecise() {
  const { Location } = await import('expo-location/next');
  await Location.requestForegroundPermissions();
}

async function ask() {
  const answer = await requestForegroundPermissionsAsync();
  if (!isApproximate(answer)) return answer;
  // Android's question is about both.
  const isAsked = hasAskedForPrecise || answer.android;
  hasAskedForPrecise = true;
  if (isAsked) return answer;
  // Without an answer, the permission stays as it was.
  await borrowPrecise().catch(() => {});
  return getForegroundPermissionsAsync();
}

export const permission: Permission = {
  check: async () => toStatus(await getForegroundPermissionsAsync()),
  request: async () => toStatus(await whileAsking(ask())),
};
