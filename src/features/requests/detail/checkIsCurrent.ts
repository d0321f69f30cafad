/*
 * Compares a request as shown with its present state on the server, for the types where another
 * person can change what is being approved. Only the values picked by `changing` are compared, so
 * a change elsewhere in the request goes unnoticed.
 */
import { Messages } from '@/messages/common';
import { checkIsSeen } from '@/records/checkIsSeen';
import { readFrom } from '@/records/readFrom';
import type { EmployeeRequest } from '@/state';
import { listClockTimes } from '@/subjects/requests/correction';

/** By type: what others may change of a request while it waits. */
const changing: Readonly<Record<string, (request: EmployeeRequest) => unknown>> = {
  'shift-change': ({ to_user_obj }) => to_user_obj?.id,
  'employee-shift': ({ employee_shift_obj: shift }) => shift && listClockTimes(shift, shift).join(),
};

/** Before an approval. */
export async function checkIsCurrent(shown: EmployeeRequest) {
  // The type is a plain string here, so an own key is asked for; inherited names such as
  // "toString" must not count as a hit.
  const toValues = Object.hasOwn(changing, shown.type) && changing[shown.type];
  // For other types nothing is read, and the check passes at once.
  if (!toValues) return;
  const readNow = readFrom('request/detail', { id: shown.id });
  // If the reading yields no request, the shown one is compared with itself and counts as
  // unchanged.
  const read = async () => (await readNow()) ?? shown;
  await checkIsSeen({ shown, read, toValues, refusal: Messages.changed_meanwhile });
}
