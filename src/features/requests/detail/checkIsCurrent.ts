import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { isSame } from '@/records/isSame';
import { NotSent } from '@/services/notices/failures';
import { getRequest } from '@/services/rest/restClient';
import type { EmployeeRequest } from '@/state';
import { listClockTimes } from '@/subjects/requests/correction';

/** By type: what others may change of a request while it waits. */
const changing: Readonly<Record<string, (request: EmployeeRequest) => unknown>> = {
  'shift-change': ({ to_user_obj }) => to_user_obj?.id,
  'employee-shift': ({ employee_shift_obj: shift }) => shift && listClockTimes(shift, shift).join(),
};

/** Nobody approves what they haven't seen. */
export async function checkIsCurrent(shown: EmployeeRequest) {
  const read = Object.hasOwn(changing, shown.type) && changing[shown.type];
  if (!read) return;
  const { data } = await getRequest('request/detail', { id: shown.id }, { quiet: true });
  if (data && !isSame(read(data), read(shown)))
    throw new NotSent(getIntl().formatMessage(Messages.changed_meanwhile));
}
