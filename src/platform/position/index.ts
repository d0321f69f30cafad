import { Accuracy, getCurrentPositionAsync, watchPositionAsync } from 'expo-location';
import { Platform } from 'react-native';
import { permission } from './permission';
import { readBest } from './readBest';
import { toFix } from './toFix';
import type { Position } from './types';

const accuracy = Platform.OS === 'ios' ? Accuracy.High : Accuracy.Balanced;

async function readOnce(timeoutMs: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('No position in time')), timeoutMs);
  });
  try {
    return await Promise.race([getCurrentPositionAsync({ accuracy }), late]);
  } finally {
    clearTimeout(timer);
  }
}

export const position: Position = {
  permission,
  async read(timeoutMs) {
    const reading = await (Platform.OS === 'ios' ? readBest : readOnce)(timeoutMs);
    return toFix(reading, reading.mocked);
  },
  watch(onFix, onFail) {
    const options = { accuracy, distanceInterval: 100, timeInterval: 5000 };
    const started = watchPositionAsync(options, reading => onFix(toFix(reading, reading.mocked)), onFail);
    started.catch(onFail);
    return () => void started.then(watch => watch.remove()).catch(() => {});
  },
};
