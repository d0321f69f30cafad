import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { getOpenShift } from '@/effects/clock/openShift';
import { isIgnoringBatteryOptimizations } from '@/services/device/battery';
import { type ClockStatus, selectors } from '@/state';

/**
 * Whether this device may stop following the user, to save battery. Checked with each new status, which also arrives
 * when they return from the system settings.
 */
export function useBatteryWarning(status?: ClockStatus) {
  const [isSaving, setIsSaving] = useState(false);
  const isWanted = !!useSelector(selectors.getClockSettings)?.is_location_tracking && !!getOpenShift(status);
  useEffect(() => {
    if (status && isWanted) void isIgnoringBatteryOptimizations().then(isExempt => setIsSaving(!isExempt));
  }, [status, isWanted]);
  return isSaving && isWanted;
}
