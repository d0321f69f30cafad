import type { AppAction } from './actions';
import type { Employee, EmployeeDetail } from './employeeRecords';
import { slice, triple } from './family';
import type { RootState } from './rootReducer';

export const employeeActions = triple<
  { readonly employee: Pick<Employee, 'id'> },
  { readonly data: EmployeeDetail }
>()('fetchEmployeeDetail', 'FETCH_EMPLOYEE_DETAIL');

interface DetailState {
  readonly employeeDetail: EmployeeDetail | null;
}

const initial: DetailState = { employeeDetail: null };

export const detail_employee = slice<AppAction>()(initial, {
  FETCH_EMPLOYEE_DETAIL_SUCCESS: (_, { result }) => ({ employeeDetail: result.data }),
  LOGOUT_SUCCESS: () => initial,
});

interface ActiveState {
  readonly activeEmployees: readonly Employee[] | null;
  readonly outOfActiveEmployees: boolean;
}

/** Always empty: the screen that lists who is working asks the service itself. */
export const active_employee_list = slice<AppAction>()<ActiveState>(
  { activeEmployees: null, outOfActiveEmployees: false },
  {},
);

export const employeeSelectors = {
  getEmployeeDetail: (state: RootState) => state.detail_employee.employeeDetail,
  getActiveEmployees: (state: RootState) => state.active_employee_list.activeEmployees,
  getOutOfActiveEmployees: (state: RootState) => state.active_employee_list.outOfActiveEmployees,
};
