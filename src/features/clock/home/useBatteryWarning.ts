import { useEffect, useState } from 'react';
import { isIgnoringBatteryOptimizations } from '@/services/device/battery';
import { notify } from '@/services/reporting/crashReporter';
import type { ClockStatus } from '@/state';
import { getOpenShift } from '../openShift';

/** Whether the workplace tracks locations, and this device may stop that to save battery. */
async function isTrackingAtRisk() {
  const { getTrackingSettings } = await import('@/effects/clock');
  return !!getTrackingSettings().is_location_tracking && !(await isIgnoringBatteryOptimizations());
}

/** Checked with each new status, which also arrives when the user returns from the system settings. */
export function useBatteryWarning(status?: ClockStatus) {
  const [isAtRisk, setIsAtRisk] = useState(false);
  useEffect(() => {
    if (status) isTrackingAtRisk().then(setIsAtRisk, notify);
  }, [status]);
  return isAtRisk && !!getOpenShift(status);
}
