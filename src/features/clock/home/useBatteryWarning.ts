import { useEffect, useState } from 'react';
import { getFollowedShift } from '@/effects/clock/openShift';
import { isIgnoringBatteryOptimizations } from '@/services/device/battery';
import type { ClockStatus } from '@/state';

/**
 * Whether this device may stop following the user, to save battery. Checked with each new status, which also arrives
 * when they return from the system settings.
 */
export function useBatteryWarning(status?: ClockStatus) {
  const [isSaving, setIsSaving] = useState(false);
  useEffect(() => {
    if (getFollowedShift(status))
      void isIgnoringBatteryOptimizations().then(isExempt => setIsSaving(!isExempt));
  }, [status]);
  return isSaving && !!getFollowedShift(status);
}
