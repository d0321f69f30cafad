import type { FormFile } from '@/platform/files/form';
import type {
  ApprovalProcess,
  EmployeeAllowance,
  EmployeeOvertime,
  EmployeePayroll,
  Id,
  PayslipRow,
  SubAllowance,
} from '@/state';
import type { KpiOutcome, KpiTemplate, ScoredEmployee } from './kpi/records';
import type { Bank, KpiResult, LoanInfo, SalaryAdvanceInfo, SalaryLoan, SalaryLoanSupplier } from './props';

export interface SalaryFeeQuote {
  readonly fee?: number | string;
  readonly fee_rate?: number | string;
}

interface WholeLoan extends SalaryLoan, Pick<ApprovalProcess, 'approval_process_history'> {
  readonly fee?: number;
  readonly actually_received_amount?: number;
  readonly currency_unit?: string;
  readonly supplier_name?: string;
  readonly user?: { readonly branch?: string; readonly department?: string; readonly position?: string };
  readonly created_user_obj?: { readonly name?: string };
  readonly error_message?: string;
  readonly message?: string;
  readonly other_info?: readonly { readonly title?: string; readonly info?: readonly LoanInfo[] }[];
  readonly request?: Pick<ApprovalProcess, 'approval_process'>;
}

/** Suppliers that don't know the user also want the identity data. */
interface LoanFields {
  readonly supplier_key: string;
  readonly supplier_name: string;
  readonly driver?: string;
  readonly amount: string;
  readonly with_kyc?: number;
  readonly name?: string;
  readonly phone?: string;
  readonly phone_code?: number;
  readonly address?: string;
  readonly birthday?: string;
  readonly id_card_type?: 'cmnd' | 'cccd';
  readonly id_card_number?: string;
  readonly date_of_issue?: string;
  readonly place_of_issue?: string;
  readonly bank_account?: string;
  readonly bank_account_name?: string;
  readonly bank_swiftcode?: string;
  readonly portrait_picture?: FormFile;
  readonly front_id_card_picture?: FormFile;
  readonly back_id_card_picture?: FormFile;
}

/** An allowance of somebody in a month. */
interface AllowanceFields {
  readonly allowance_id?: Id;
  readonly quantity: number;
  readonly amount: number;
  readonly allowance_day: string;
  readonly user_id: Id;
  readonly month: number;
  readonly year: number;
}

declare module '@/services/rest/endpoints' {
  interface Endpoints {
    'GET employee-payroll/list-employee-payroll': {
      query: { month: string; year: string };
      reply: readonly PayslipRow[];
    };
    'GET employee-payroll/detail-employee-payroll': {
      query: { id: Id; name?: string; employee_payroll_id?: Id };
      reply: EmployeePayroll;
    };
    'POST employee-payroll/employee-confirm-payroll': { body: { id: Id; is_employee_confirm: number } };

    'GET allowance/employee-allowance': {
      query: { user_id: Id; month: number; year: number; parent_id: Id };
      reply: readonly EmployeeAllowance[];
    };
    /** The kinds of allowance within one. */
    'GET allowance/sub-list': { query: { parent_id: Id }; reply: readonly SubAllowance[] };
    'POST allowance/add-employee-allowance': { body: AllowanceFields };
    'POST allowance/update-employee-allowance': { body: { id?: Id; quantity: number } };
    'POST allowance/delete-employee-allowance': { body: { id?: Id } };
    'GET allowance/list-employee-overtime': {
      query: { user_id: Id; month: number; year: number };
      reply: readonly EmployeeOvertime[];
    };
    'POST allowance/update-employee-overtime': {
      body: {
        id: Id;
        user_id: Id;
        month: string;
        year: string;
        overtime_type_id?: Id;
        proposer?: Id;
        status_value: number;
        start_time: string;
        end_time: string;
      };
    };

    'GET kpi/list-kpi-results': {
      query: { user_id?: Id; accessor_id?: Id };
      reply: readonly KpiResult[];
    };
    'GET kpi/detail-kpi-result': { query: { id: Id; user_id?: Id }; reply: KpiOutcome };
    'GET kpi/list-kpi-imports': {
      query: { kpi_result_id: Id; date?: string };
      reply: { readonly employees?: readonly ScoredEmployee[]; readonly kpi_template?: KpiTemplate };
    };
    'POST kpi/update-kpi-import': {
      body: { id?: Id; user_id?: Id; kpi_result_id?: Id; date?: string; value: string };
    };

    'GET salary-loan/get-worked-days-count': { reply: SalaryAdvanceInfo };
    'GET salary-loan/supplier-list': { reply: readonly SalaryLoanSupplier[] };
    'GET salary-loan/bank-list': { reply: readonly Bank[] };
    /** All loans of the user or, with its id, one of them. */
    'GET salary-loan/loan-list': {
      query: { id?: Id };
      reply: Partial<WholeLoan> & { readonly items?: readonly SalaryLoan[] };
    };
    [fee: `GET integration/${string}/getFee`]: { query: { amount: string }; reply: SalaryFeeQuote };
    [offer: `GET integration/${string}/getFundInfo`]: {
      query: { supplier_key: string };
      reply: Partial<SalaryLoanSupplier>;
    };
    'POST salary-loan/make-loan': { body: LoanFields; reply: Pick<SalaryLoan, 'id'> };
    'POST salary-loan/update-agreement': { body: { key: string; check: number } };
  }
}
