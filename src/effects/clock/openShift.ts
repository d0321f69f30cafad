import type { ClockStatus } from '@/state';

/** The scheduled shift in which the user is clocked in, if there is one. */
export function getOpenShift(status?: ClockStatus) {
  const shift = status?.clock_type === 'clock_out' ? status.current_employee_shift : undefined;
  return shift?.id === 'on_call' ? undefined : shift;
}
