import { action, triple } from './family';
import type {
  EmployeeAllowance,
  EmployeeOvertime,
  EmployeePayroll,
  PayslipRow,
  SubAllowance,
} from './payRecords';
import type { Id } from './records';

interface Month {
  readonly user_id: Id;
  readonly month: number;
  readonly year: number;
}

interface OvertimeForm {
  readonly start_time: string;
  readonly end_time: string;
  readonly user_id: Id;
  readonly month: string;
  readonly year: string;
  readonly overtime_type_id?: Id;
  readonly proposer?: string;
  readonly status_value: number;
}

interface AllowanceForm extends Month {
  readonly allowance_id: Id;
  readonly quantity: number;
  readonly amount: number;
  readonly allowance_day: string;
}

type Entry = Pick<EmployeeAllowance, 'id'>;
type Quantity = Pick<EmployeeAllowance, 'id' | 'quantity'>;

/** The callback runs after the service has accepted the change, before the form closes. */
type Write<P, K extends string> = { readonly params: P } & { readonly [callback in K]?: () => void };
/** What was sent, which identifies the entry in the loaded list, and what the service returned. */
interface Written<P, R = unknown> {
  readonly params: P;
  readonly data: R;
}

export const payItemActions = {
  ...triple<void, readonly unknown[]>()('fetchDataPunish', 'FETCH_DATA_PUNISH'),

  ...triple<Month, readonly EmployeeOvertime[]>()('fetchDataTimeWork', 'FETCH_DATA_TIME_WORK'),
  addNewTimeWorkRequest: action(
    'ADD_NEW_TIME_WORK_REQUEST',
    (payload: Write<OvertimeForm, 'addSuccess'>) => ({ payload }),
  ),
  addNewTimeWorkFailed: action('ADD_NEW_TIME_WORK_FAILED', (error: unknown) => ({ error })),
  ...triple<Write<OvertimeForm & Entry, 'addSuccess'>, Written<Entry, EmployeeOvertime>>()(
    'updateNewTimeWork',
    'UPDATE_NEW_TIME_WORK',
  ),
  ...triple<Write<Entry, 'deleteSuccess'>, Written<Entry>>()('deleteNewTimeWork', 'DELETE_NEW_TIME_WORK'),

  ...triple<Id, readonly SubAllowance[]>()('fetchAllowanceSubList', 'FETCH_ALLOWANCE_SUB_LIST'),
  ...triple<Month & { readonly parent_id: Id }, readonly EmployeeAllowance[]>()(
    'fetchDataGetEmpoyeeAllowance',
    'FETCH_DATA_GET_EMPOYEE_ALLOWANCE',
  ),
  ...triple<Write<AllowanceForm, 'toastAddSuccess'>, EmployeeAllowance>()('addAllowance', 'ADD_ALLOWANCE'),
  ...triple<Write<Quantity, 'toastAddSuccess'>, Written<Quantity>>()('updateAllowance', 'UPDATE_ALLOWANCE'),
  ...triple<Write<Entry, 'deleteSuccess'>, Written<Entry>>()('deleteAllowance', 'DELETE_ALLOWANCE'),

  ...triple<PayslipRow, EmployeePayroll>()('fetchDataSalaryDetail', 'FETCH_DATA_SALARY_DETAIL'),
  ...triple<Write<Entry & { readonly is_employee_confirm: number }, 'onSuccess'>, unknown>()(
    'confirmSalaryTable',
    'CONFIRM_SALARY_TABLE',
  ),
};
