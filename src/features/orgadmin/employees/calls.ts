import { sendStep } from '@/services/getStarted';
import { behindSpinner } from '@/services/notices/overlays';
import { postRemoval } from '@/services/rest/postRemoval';
import { getRequest, postRequest, readPage } from '@/services/rest/restClient';
import type { EmployeeDetail, Id, JoinRequest } from '@/state';

export const sendRemoval = (path: string, body: object) => behindSpinner(postRemoval(path, body));

export const inviteAgain = (user_id: unknown) =>
  postRequest('employee/send-invitation-email', { user_id }, { quiet: true });

/** Resolves to whether this completed one of the first steps of a new workplace. */
export async function createEmployee(body: object) {
  const create = (mark: object) => postRequest('employee/create-employee', { ...body, ...mark });
  return (await sendStep('ADD_NEW_EMPLOYEE', create)).isStep;
}

export const updateEmployee = (body: object) => postRequest('employee/update-employee', body);

export const fetchEmployee = async (user_id: Id) =>
  (await getRequest<EmployeeDetail>('employee/detail', { user_id })).data;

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
  return readPage<JoinRequest>((await getRequest(path, { page: 1 }, { quiet: true })).data);
}
