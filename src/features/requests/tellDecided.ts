import { tellStored } from '@/records/stored';
import type { EmployeeRequest } from '@/state';

/** Tells all that is open of a decision; without the request, lists load again. */
export function tellDecided(status: 1 | -1, request?: EmployeeRequest) {
  tellStored('request', request);
  // What is approved may change clock times, or who works when.
  if (status === 1) tellStored('employeeShift');
}
