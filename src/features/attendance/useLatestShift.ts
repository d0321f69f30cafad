import { useStored } from '@/records/stored';
import { useRecord } from '@/records/useRecord';
import type { WorkDayShift } from '@/state';

/** The shift as it is by now: the list that led to it may be an hour old, and the times corrected since. */
export function useLatestShift(shift: WorkDayShift): WorkDayShift {
  const { data, retry } = useRecord('shift/detail-employee-shift', { id: shift.id });
  useStored('employeeShift', retry);
  // For a shift that it doesn't know, the service may answer with an empty record.
  return data?.id ? data : shift;
}
