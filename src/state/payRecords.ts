import type { Id } from './records';

/** An allowance that an employee receives in one month, or a deduction ("receivable"). */
export interface EmployeeAllowance {
  readonly id: Id;
  readonly allowance_name?: string;
  readonly allowance_type?: string;
  /** The amount for a `quantity` of one. */
  readonly amount?: number;
  /** Once, if it doesn't say. */
  readonly quantity?: number;
  readonly month?: number;
  readonly year?: number;
}

export interface SubAllowance {
  readonly id: Id;
  readonly allowance_name: string;
  readonly amount: number;
}

export interface OvertimeType {
  readonly id: Id;
  readonly name: string;
  /** As a percentage. */
  readonly ratio?: number;
}

export interface EmployeeOvertime {
  readonly id: Id;
  readonly start_time: string;
  readonly end_time: string;
  readonly overtime_hour?: number;
  readonly overtime_type?: OvertimeType;
}

/** A payslip in the list of a month. */
export interface PayslipRow {
  readonly id: Id;
  readonly name: string;
  readonly employee_payroll_id: Id;
}

export interface EmployeePayroll {
  readonly id: Id;
  readonly name?: string;
  readonly salary?: Readonly<Record<string, string | number | null>>;
  readonly payroll_form_obj?: {
    readonly list_column?: Readonly<Record<string, { readonly name: string; readonly group?: string }>>;
  };
  /** 1 once the company has closed the payroll. */
  readonly is_confirm?: number;
  readonly is_employee_confirm?: number;
  readonly confirm_date?: string;
}
