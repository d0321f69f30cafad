import { useEffect, useState } from 'react';
import { isIgnoringBatteryOptimizations } from '@/services/battery';
import { notify } from '@/services/crashReporter';
import type { ClockStatus } from '@/state';

/** Whether the workplace follows its people, and this device may stop that to save battery. */
async function isTrackingAtRisk() {
  const { getTrackingSettings } = await import('@/effects/clock');
  return !!getTrackingSettings().is_location_tracking && !(await isIgnoringBatteryOptimizations());
}

/** Looked at with each new status, which also comes when the user returns from the system's settings. */
export function useBatteryWarning(status?: ClockStatus) {
  const [isAtRisk, setIsAtRisk] = useState(false);
  useEffect(() => {
    if (status) isTrackingAtRisk().then(setIsAtRisk, notify);
  }, [status]);
  const shift = status?.clock_type === 'clock_out' ? status.current_employee_shift : undefined;
  return isAtRisk && !!shift && shift.id !== 'on_call';
}
