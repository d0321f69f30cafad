import { storage } from '@/platform/storage';
import { hideSpinner, showSpinner } from '@/services/notices/overlays';
import { notify } from '@/services/reporting/crashReporter';
import { EnvironmentConfig } from '@/services/rest/environment';
import { getRequest, type PagedList, postRequest } from '@/services/rest/restClient';
import { StorageKeys } from '@/services/storageKeys';

const urlOf = (path: string) => `${EnvironmentConfig.API_RAZIDAR_URL}${path}`;

/** Blocks the screen until the service has replied. */
export function send(path: string, body: object) {
  showSpinner();
  return postRequest(urlOf(path), body).finally(hideSpinner);
}

export const inviteAgain = (user_id: unknown) =>
  postRequest(urlOf('employee/send-invitation-email'), { user_id });

/** Resolves to whether this completed one of the first steps of a new workplace. */
export async function createEmployee(body: object) {
  const isStep = (await storage.getItem(StorageKeys.ADD_NEW_EMPLOYEE)) === '1';
  await send('employee/create-employee', isStep ? { ...body, onboarding_code: 'ADD_NEW_EMPLOYEE' } : body);
  if (isStep) await storage.removeItem(StorageKeys.ADD_NEW_EMPLOYEE).catch(notify);
  return isStep;
}

/** The code that the company would give its next employee. */
export async function fetchNextCode() {
  const url = urlOf('element/get-last-item');
  const { data } = await getRequest<{ readonly last_item_value?: string }>(url, { type: 'employee' }, true);
  return data?.last_item_value ?? '';
}

export async function fetchInviteRequests() {
  const url = urlOf('auth/shared-link/join-pending-employee-list');
  return (await getRequest<PagedList<unknown>>(url, { page: 1 }, true)).data;
}
