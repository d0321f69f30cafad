import type { Form } from '@/platform/files/form';
import type { Edits } from '@/records/changeRecord';
import type { Query } from '@/records/usePages';
import type {
  Employee,
  EmployeePayroll,
  EmployeeShift,
  Id,
  Privileges,
  TimekeeperLog,
  Unit,
  WorkDayShift,
} from '@/state';
import type { ClockEdit } from '@/subjects/requests/clockEdit';
import type { PlaceEntry } from './shiftPath';

type Flag = boolean | number;

export interface WorkDaysProps {
  /** The day to scroll to, "YYYY-MM-DD". */
  readonly date?: string;
  /** The only day to load, "DD/MM/YYYY". */
  readonly registrationDate?: string;
}

export interface WorkDayDetailProps {
  readonly shift: WorkDayShift;
  /** The name of whoever works it, for others. */
  readonly employee?: string;
  readonly privileges?: Privileges & { readonly allow_change_clockinout?: Flag };
  readonly isDeleteable?: boolean;
}

interface ShiftInfoProps {
  readonly item: { readonly shift_id: Id; readonly employee_shift_id: Id };
}

interface WorkDayEditProps {
  readonly workdayInfo: EmployeeShift;
  /** Sends what `toForm` makes, once at a time, and closes the screen of this id after that. */
  readonly callback: (
    toForm: (clocks: ClockEdit) => Promise<Form>,
    componentId: string,
    edits: Edits<ClockEdit>,
  ) => unknown;
}

interface EmployeeMonthProps {
  readonly employeeInfo: Employee;
}

export interface ClockHistoryProps {
  readonly selectedDepartment?: Unit;
  readonly showPositionFilterOnly?: boolean;
}

interface ClockHistoryFilterProps extends ClockHistoryProps {
  readonly selectedBranch?: Unit;
  readonly selectedUser?: Pick<Employee, 'id' | 'name'>;
}

interface ClockRecordProps {
  readonly data: TimekeeperLog;
}

interface PayrollConfirmationsProps {
  readonly item: Pick<EmployeePayroll, 'id'>;
}

interface WhoIsWorkingProps {
  /** The number of employees in each working state. */
  readonly tabData?: Readonly<Record<string, number | undefined>>;
  /** The working state to show first. */
  readonly tabKey?: string;
}

/** A shift of today, and who works it. */
export interface WorkingShift extends EmployeeShift {
  readonly employee?: Employee & { readonly user_id?: Id };
  readonly branch_id?: Id;
  readonly branch_obj?: Unit;
  readonly branch_name?: string;
  /** The kind of shift. */
  readonly shift?: { readonly timezone?: string };
  /** Where the employee was during the shift, if that is shared. */
  readonly locations?: readonly PlaceEntry[];
}

interface ShiftPathProps {
  readonly shift: WorkingShift;
  readonly showEmployee?: boolean;
}

export interface WorkingState {
  readonly id: string;
  readonly name?: string;
}

interface WorkingStateFilterProps {
  readonly selectedItem?: WorkingState;
  readonly onItemSelect?: (state: WorkingState) => void;
}

interface EmployeeReportProps {
  /** Defaults to the signed-in user. */
  readonly user?: Partial<Pick<Employee, 'id' | 'name'>>;
  /** Shows a choice of the period. */
  readonly report?: boolean;
}

interface EmployeeReportDetailProps {
  /** The query: the period, the employee, and a 1 under the key of the counter. */
  readonly params: Query;
  readonly title?: string;
}

/** An appointment in the company's schedule. */
export interface WorkScheduleItem {
  readonly id: Id;
  readonly title?: string;
  readonly date?: string;
  readonly is_all_day?: Flag;
  readonly start_time?: string;
  readonly end_time?: string;
  readonly user_obj?: readonly Employee[];
  readonly color?: { readonly value: string; readonly name?: string; readonly text_black?: boolean };
  readonly note?: string;
  readonly latitude?: number;
  readonly longitude?: number;
  readonly address?: string;
}

interface WorkScheduleProps {
  readonly data?: WorkScheduleItem;
}

interface EmployeeProps {
  readonly employee: Employee;
}

declare module '@/records/stored' {
  interface Records {
    appointment: WorkScheduleItem;
  }
}

declare module '@/services/navigation' {
  interface ScreenProps {
    WORK_DAYS: WorkDaysProps;
    TAB_WORK_DAYS: WorkDaysProps;
    WORKDAY_DETAIL: WorkDayDetailProps;
    SHIFT_INFO: ShiftInfoProps;
    WORK_DAY_EDIT: WorkDayEditProps;
    WORK_DAY: EmployeeMonthProps;
    QUICK_EMPLOYEE_SHIFT_CHECK: object;
    TAB_IN_OUT_HISTORY: ClockHistoryProps;
    FILTER_IN_OUT: ClockHistoryFilterProps;
    DETAIL_IN_OUT_HISTORY: ClockRecordProps;
    HISTORY_CONFIRM_IN_OUT: object;
    HISTORY_CONFIRM_PAYROLL: PayrollConfirmationsProps;
    ACTIVE_EMPLOYEE_LIST: WhoIsWorkingProps;
    ACTIVE_EMPLOYEE_MAP: object;
    ACTIVITY_EMPLOYEE_MAP: ShiftPathProps;
    FILTER_WHO_IS_WORKING: WorkingStateFilterProps;
    EMPLOYEE_REPORT: EmployeeReportProps;
    EMPLOYEE_REPORT_DETAIL: EmployeeReportDetailProps;
    LEAVE_DAY_LEFT: object;
    WORK_SCHEDULE_LIST: object;
    DETAIL_WORK_SCHEDULE: WorkScheduleProps;
    DETAIL_EMPLOYEE: EmployeeProps;
  }
}
