/*
 * Loads the details of the employee whose id is in the action, and hands the reply or the failure
 * to the store.
 */
import { getRequest } from '@/services/rest/restClient';
import { actions, type Employee, type EmployeeDetail } from '@/state';
import { answer } from '../answer';

export const loadEmployee = answer(
  ({ employee }: { readonly employee: Pick<Employee, 'id'> }) =>
    getRequest<EmployeeDetail>('employee/detail', {
      user_id: employee.id,
    }),
  data => actions.fetchEmployeeDetailSuccess({ data }),
  actions.fetchEmployeeDetailFailed,
);
