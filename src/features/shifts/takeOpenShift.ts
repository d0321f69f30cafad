import { getRequest, postRequest } from '@/services/rest/restClient';
import { isUnclear } from '@/services/rest/restError';
import type { Id, Organization } from '@/state';
import { isSameId } from '@/state/rows';

const hasTaken = (id: Id, user_id?: Id) =>
  getRequest('open-shift-registeration/registered-employee-list', { id }, { quiet: true }).then(
    ({ data = [] }) => data.some(employee => isSameId(employee.id, user_id)),
    () => false,
  );

/** Registers the user for an open shift. If the answer is lost, the list of those who have it tells. */
export async function takeOpenShift(open_shift_id: Id, organization?: Organization) {
  const body = { user_id: organization?.id, open_shift_id };
  try {
    await postRequest('open-shift-registeration/create', body, { quiet: true });
  } catch (error) {
    if (!isUnclear(error) || !(await hasTaken(open_shift_id, organization?.user_id))) throw error;
  }
}
