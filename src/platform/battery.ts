import { isBatteryOptimizationEnabledAsync } from 'expo-battery';
import { manufacturer, osVersion } from 'expo-device';
import { Linking, Platform } from 'react-native';

/** Other makers' phones leave apps alone that work for the user in the background. */
const strict = ['samsung', 'asus', 'xiaomi', 'oppo'];

export const getManufacturer = () => manufacturer ?? '';

/** Whether the system won't stop the app to save battery. */
export async function isExemptFromSaving() {
  const isStrict =
    strict.includes(getManufacturer().toLowerCase()) && Number.parseInt(osVersion ?? '', 10) > 5;
  return Platform.OS !== 'android' || !isStrict || !(await isBatteryOptimizationEnabledAsync());
}

export const openSavingSettings = () =>
  Linking.sendIntent('android.settings.IGNORE_BATTERY_OPTIMIZATION_SETTINGS');
