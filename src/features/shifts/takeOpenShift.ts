import { getRequest, postRequest } from '@/services/rest/restClient';
import type { Id, Organization } from '@/state';
import { isSameId } from '@/state/rows';

export async function hasTaken(id: Id, user_id?: Id) {
  const path = 'open-shift-registeration/registered-employee-list';
  const { data = [] } = await getRequest(path, { id }, { quiet: true });
  return data.some(employee => isSameId(employee.id, user_id));
}

/**
 * Registers the user for an open shift. If the answer is lost, the list of those who have it tells, also when the next
 * try is refused because the first one has arrived.
 */
export async function takeOpenShift(open_shift_id: Id, organization?: Organization) {
  const body = { user_id: organization?.id, open_shift_id };
  try {
    await postRequest('open-shift-registeration/create', body, { quiet: true });
  } catch (error) {
    if (!(await hasTaken(open_shift_id, organization?.user_id).catch(() => false))) throw error;
  }
}
