import { useStored } from '@/records/stored';
import { useLoad } from '@/records/useLoad';
import type { EmployeeShift } from '@/state';
import { findShift } from '@/subjects/shifts/findShift';

/**
 * The shift as it is by now: the list that led to it may be an hour old, and the times corrected since. Undefined once
 * it was deleted.
 */
export function useLatestShift(shift: EmployeeShift): EmployeeShift | undefined {
  const { data, retry } = useLoad(async () => ({ found: await findShift(shift) }), String(shift.id));
  useStored('employeeShift', retry);
  return data ? data.found : shift;
}
