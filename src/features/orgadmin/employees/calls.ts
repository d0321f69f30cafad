import { createOnce } from '@/records/createOnce';
import { sendStep } from '@/services/getStarted';
import { behindSpinner } from '@/services/notices/overlays';
import type { BodyOf, FieldsOf, Path } from '@/services/rest/endpoints';
import { postRemoval } from '@/services/rest/postRemoval';
import { getRequest, postRequest, readPage } from '@/services/rest/restClient';
import { toNationalNumber } from '@/services/words/phoneNumber';
import { handleDefaultEmail, handleDefaultPhone, isSameText } from '@/services/words/text';
import type { Employee, Id } from '@/state';
import type { EmployeeValues } from '@/subjects/employees/values';

export const sendRemoval = <P extends Path<'POST'>>(path: P, body: BodyOf<'POST', P>) =>
  behindSpinner(postRemoval(path, body));

export const inviteAgain = (user_id: Id) =>
  postRequest('employee/send-invitation-email', { user_id }, { quiet: true });

const nationalOf = (phone?: string, code?: Id) =>
  toNationalNumber(handleDefaultPhone(phone), String(code ?? ''));

/** `entered` tells a repeated try from another employee. Resolves to whether this was a first step of a new workplace. */
export async function createEmployee(
  body: object,
  { name, identification, email, phone }: EmployeeValues,
  entered: EmployeeValues,
) {
  // Whoever has no address of their own gets one from the service.
  const isSamePerson = (employee: Employee) =>
    isSameText(employee.name, name) &&
    isSameText(handleDefaultEmail(employee.email), email) &&
    nationalOf(employee.phone, employee.phone_code) === nationalOf(phone.number, phone.code);
  const place = {
    path: 'employee/list' as const,
    search: { 'filter[name]': name.trim() },
    // Many people share a name.
    isAlike: email || phone.number ? isSamePerson : undefined,
    isSent: (employee: Employee) =>
      isSamePerson(employee) && isSameText(employee.identification, identification),
    nameOf: (employee: Employee) => employee.name ?? '',
  };
  const create = (mark: object) =>
    createOnce('employee/create-employee', { ...body, ...mark }, place, { content: entered });
  return (await sendStep('ADD_NEW_EMPLOYEE', create)).isStep;
}

export const updateEmployee = (body: FieldsOf<'employee/update-employee'>) =>
  postRequest('employee/update-employee', body);

/** The code that the company would give its next employee. */
export async function fetchNextCode() {
  const { data } = await getRequest('element/get-last-item', { type: 'employee' }, { quiet: true });
  return data?.last_item_value ?? '';
}

export async function fetchInviteRequests() {
  const path = 'auth/shared-link/join-pending-employee-list';
  return readPage((await getRequest(path, { page: 1 }, { quiet: true })).data);
}
