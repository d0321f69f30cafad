import { getBatteryLevelAsync } from 'expo-battery';
import { randomUUID } from 'expo-crypto';
import {
  Accuracy,
  getBackgroundPermissionsAsync,
  type LocationObject,
  requestBackgroundPermissionsAsync,
  startLocationUpdatesAsync,
} from 'expo-location';
import { toPermissionStatus } from '../permissions/permissionStatus';
import type { Permission } from '../permissions/types';
import { toFix } from './toFix';
import type { TrackedFix, TrackingOptions } from './tracking.types';

export const permission: Permission = {
  check: async () => toPermissionStatus(await getBackgroundPermissionsAsync()),
  request: async () => toPermissionStatus(await requestBackgroundPermissionsAsync()),
};

export const startUpdates = (task: string, { distance, title, body }: TrackingOptions) =>
  startLocationUpdatesAsync(task, {
    accuracy: Accuracy.High,
    distanceInterval: distance,
    // Without pauses, Android would keep the receiver on, and the battery wouldn't last for a shift.
    timeInterval: 60_000,
    pausesUpdatesAutomatically: false,
    showsBackgroundLocationIndicator: true,
    foregroundService: { notificationTitle: title, notificationBody: body, killServiceOnDestroy: false },
  });

export async function toTrackedFixes(locations: readonly LocationObject[]): Promise<TrackedFix[]> {
  const batteryLevel = await getBatteryLevelAsync();
  return locations.map(location => ({
    ...toFix(location, location.mocked),
    uuid: randomUUID(),
    batteryLevel,
  }));
}
