import { isBatteryOptimizationEnabledAsync } from 'expo-battery';
import { manufacturer, osVersion } from 'expo-device';
import { Linking, Platform } from 'react-native';

/** The manufacturers whose phones stop apps in the background even while they work for the user. */
const strict = ['samsung', 'asus', 'xiaomi', 'oppo'];

export const getManufacturer = () => manufacturer ?? '';

/** Whether the system lets the app run in the background, regardless of battery saving. */
export async function isExemptFromSaving() {
  const isStrict =
    strict.includes(getManufacturer().toLowerCase()) && Number.parseInt(osVersion ?? '', 10) > 5;
  return Platform.OS !== 'android' || !isStrict || !(await isBatteryOptimizationEnabledAsync());
}

export const openSavingSettings = () =>
  Linking.sendIntent('android.settings.IGNORE_BATTERY_OPTIMIZATION_SETTINGS');
