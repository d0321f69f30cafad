import { getManufacturer, isExemptFromSaving, openSavingSettings } from '@/platform/battery';
import { ask } from './ask';

/** True also when the system can't tell: nobody is warned without a reason. */
export const isIgnoringBatteryOptimizations = () => isExemptFromSaving().catch(() => true);

/** Shows how to exempt the app, and leads to the system's settings. */
export async function showBatteryGuide(title?: string) {
  const deviceInfo = { manufacturer: getManufacturer() };
  const isAgreed = await ask<boolean>('BATTERY_GUIDE', { title, deviceInfo });
  if (isAgreed) await openSavingSettings();
}
