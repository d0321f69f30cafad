import { sendStep } from '@/services/getStarted';
import { hideSpinner, showSpinner } from '@/services/notices/overlays';
import { getRequest, type PagedList, postRequest } from '@/services/rest/restClient';
import type { JoinRequest } from '@/state';

/** Blocks the screen until the service has replied. */
export function send(path: string, body: object) {
  showSpinner();
  return postRequest(path, body).finally(hideSpinner);
}

export const inviteAgain = (user_id: unknown) => postRequest('employee/send-invitation-email', { user_id });

/** Resolves to whether this completed one of the first steps of a new workplace. */
export async function createEmployee(body: object) {
  const create = (mark: object) => send('employee/create-employee', { ...body, ...mark });
  return (await sendStep('ADD_NEW_EMPLOYEE', create)).isStep;
}

/** The code that the company would give its next employee. */
export async function fetchNextCode() {
  const { data } = await getRequest<{ readonly last_item_value?: string }>(
    'element/get-last-item',
    { type: 'employee' },
    { quiet: true },
  );
  return data?.last_item_value ?? '';
}

export async function fetchInviteRequests() {
  const path = 'auth/shared-link/join-pending-employee-list';
  return (await getRequest<PagedList<JoinRequest>>(path, { page: 1 }, { quiet: true })).data;
}
