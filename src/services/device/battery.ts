import { getManufacturer, isExemptFromSaving, openSavingSettings } from '@/platform/device/battery';
import { ask } from '../notices/ask';

/** Also true if the system can't tell, so that nobody is warned without a reason. */
export const isIgnoringBatteryOptimizations = () => isExemptFromSaving().catch(() => true);

/** Explains how to exempt the app from battery saving, then opens the system's settings. */
export async function showBatteryGuide(title?: string) {
  const deviceInfo = { manufacturer: getManufacturer() };
  const isAgreed = await ask<boolean>('BATTERY_GUIDE', { title, deviceInfo });
  if (isAgreed) await openSavingSettings();
}
