import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  type LocationPermissionResponse,
  requestForegroundPermissionsAsync,
  watchPositionAsync,
} from 'expo-location';
import { Platform } from 'react-native';
import { toPermissionStatus } from '../permissions/permissionStatus';
import { toFix } from './toFix';
import type { Position } from './types';

const accuracy = Platform.OS === 'ios' ? Accuracy.High : Accuracy.Balanced;

function toStatus(answer: LocationPermissionResponse) {
  const isApproximate = answer.android?.accuracy === 'coarse' || answer.ios?.accuracy === 'reduced';
  return answer.granted && isApproximate ? 'blocked' : toPermissionStatus(answer);
}

export const position: Position = {
  permission: {
    check: async () => toStatus(await getForegroundPermissionsAsync()),
    request: async () => toStatus(await requestForegroundPermissionsAsync()),
  },
  async read(timeoutMs) {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const late = new Promise<never>((_, reject) => {
      timer = setTimeout(() => reject(new Error('No position in time')), timeoutMs);
    });
    try {
      const reading = await Promise.race([getCurrentPositionAsync({ accuracy }), late]);
      return toFix(reading, reading.mocked);
    } finally {
      clearTimeout(timer);
    }
  },
  watch(onFix, onFail) {
    const options = { accuracy, distanceInterval: 100, timeInterval: 5000 };
    const started = watchPositionAsync(options, reading => onFix(toFix(reading, reading.mocked)), onFail);
    started.catch(onFail);
    return () => void started.then(watch => watch.remove()).catch(() => {});
  },
};
