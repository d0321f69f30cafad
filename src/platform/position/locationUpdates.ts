import { getBatteryLevelAsync } from 'expo-battery';
import { randomUUID } from 'expo-crypto';
import {
  Accuracy,
  getBackgroundPermissionsAsync,
  type LocationObject,
  requestBackgroundPermissionsAsync,
  startLocationUpdatesAsync,
} from 'expo-location';
import { AppState, Platform } from 'react-native';
import { toPermissionStatus } from '../permissions/permissionStatus';
import type { Permission } from '../permissions/types';
import { whileAsking } from '../permissions/whileAsking';
import { storage } from '../storage';
import { toFix } from './toFix';
import type { TrackedFix, TrackingOptions } from './tracking.types';

/** iOS shows its question only once, but says after each start of the app that it could be asked again. */
const ASKED = 'ASKED_FOR_ALWAYS';

export const permission: Permission = {
  async check() {
    const status = toPermissionStatus(await getBackgroundPermissionsAsync());
    return status === 'denied' && (await storage.getItem(ASKED)) ? 'blocked' : status;
  },
  async request() {
    const status = toPermissionStatus(await whileAsking(requestBackgroundPermissionsAsync()));
    if (Platform.OS === 'ios') await storage.setItem(ASKED, '1');
    return status;
  },
};

export const startUpdates = (task: string, { distance, title, body }: TrackingOptions) =>
  startLocationUpdatesAsync(task, {
    accuracy: Accuracy.High,
    distanceInterval: distance,
    // Without pauses, Android would keep the receiver on, and the battery wouldn't last for a shift.
    timeInterval: 60_000,
    pausesUpdatesAutomatically: false,
    showsBackgroundLocationIndicator: true,
    // Android starts none for a phone that was put away: until people are back, positions come a few times an hour.
    foregroundService:
      AppState.currentState === 'background'
        ? undefined
        : { notificationTitle: title, notificationBody: body, killServiceOnDestroy: false },
  });

export async function toTrackedFixes(locations: readonly LocationObject[]): Promise<TrackedFix[]> {
  const batteryLevel = await getBatteryLevelAsync();
  return locations.map(location => ({
    ...toFix(location, location.mocked),
    uuid: randomUUID(),
    batteryLevel,
  }));
}
