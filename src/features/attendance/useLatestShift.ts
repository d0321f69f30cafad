import { useState } from 'react';
import { useStored } from '@/records/stored';
import { useRecord } from '@/records/useRecord';
import type { EmployeeShift } from '@/state';

/**
 * The shift as it is by now: the list that led to it may be an hour old, and the times corrected since. Undefined once
 * it was deleted.
 */
export function useLatestShift(shift: EmployeeShift): EmployeeShift | undefined {
  const { data, retry } = useRecord('shift/detail-employee-shift', { id: shift.id });
  useStored('employeeShift', retry);
  // The service may not tell of every shift that it lists, but it forgets none that it has told of.
  const [isKnown, setKnown] = useState(false);
  if (data?.id && !isKnown) setKnown(true);
  if (data?.id) return data;
  return isKnown ? undefined : shift;
}
