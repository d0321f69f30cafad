import type { ReactNode } from 'react';
import type { Employee, EmployeeAllowance, EmployeeOvertime, Id, PayslipRow } from '@/state';

/** Numbers also come as texts. */
export type Flag = boolean | number | string;

interface PayslipProps {
  readonly item: PayslipRow;
}

export interface EmployeeMonthProps {
  readonly employeeInfo: Pick<Employee, 'id'>;
  /** 0 for January. */
  readonly currMonth: number;
  readonly currYear: number;
}

interface AllowancesProps extends EmployeeMonthProps {
  /** The kind of allowance. */
  readonly data: { readonly id: Id; readonly allowance_name: string };
}

interface AllowanceFormProps extends AllowancesProps {
  readonly itemAllowance?: EmployeeAllowance;
  /** What people have seen of the list. */
  readonly shown?: readonly EmployeeAllowance[];
}

interface OvertimeFormProps extends Pick<EmployeeMonthProps, 'employeeInfo'> {
  readonly itemTimeWork?: EmployeeOvertime;
}

interface KpiListProps {
  /** The user's own results, in place of those that the user has to score. */
  readonly isResult: boolean;
}

export interface KpiResult {
  readonly id: Id;
  readonly name: string;
  readonly month: number;
  readonly year: number;
  readonly start_time?: string;
  readonly end_time?: string;
  /** 1 once it is confirmed, and can no longer be scored. */
  readonly status?: number | string;
  /** "enter_daily" if there is a value for each day. */
  readonly entering_data_type?: string;
}

interface KpiProps {
  readonly data: KpiResult;
}

export interface SalaryAdvanceInfo {
  /** "by_shift" if the counts are hours, not days. */
  readonly frequency?: string;
  readonly worked_count?: number;
  readonly standard_working_count?: number;
  readonly disabled?: Flag;
  readonly error_message?: string;
  /** A 1 for each supplier whose terms are accepted, and under `_general_` for the general ones. */
  readonly agreement?: Readonly<Record<string, number>>;
  readonly terms_and_condition_title?: string;
  readonly terms_and_condition_content?: string;
}

export interface SalaryLoanSupplier {
  readonly key: string;
  readonly name: string;
  /** Names the supplier in the paths of calls. */
  readonly driver?: string;
  readonly logo_url?: string;
  readonly supplier_info?: string;
  /** Rates are fractions: 0.015 is 1.5 %. */
  readonly fee_rate?: number;
  readonly min_fee_rate?: number;
  readonly max_fee_rate?: number;
  readonly min_fee?: number;
  readonly min_amount?: number;
  readonly max_amount?: number;
  readonly currency_unit?: string;
  /** Whether the supplier already has the user's identity data. */
  readonly is_kyc?: Flag;
  readonly is_agree?: Flag;
  readonly is_error?: Flag;
  readonly error_message?: string;
  readonly supplier_terms_and_condition_title?: string;
  readonly supplier_terms_and_condition_content?: string;
}

export interface SalaryLoan {
  readonly id: Id;
  readonly name: string;
  readonly created_at?: string;
  /** From -2, cancelled, to 4, paid back. */
  readonly status: number;
  readonly amount?: number;
}

/** Something that the supplier tells about a loan. */
export interface LoanInfo {
  readonly name: string;
  readonly value?: string | number;
  readonly url?: string;
  readonly is_copyable?: Flag;
}

interface AdvanceReturn {
  /** The home screen of salary advances, to go back to. */
  readonly home: string;
}

export interface SalaryAdvanceRequestProps extends AdvanceReturn {
  /** The terms that are already accepted. */
  readonly agreement: NonNullable<SalaryAdvanceInfo['agreement']>;
}

export interface IdentityFormProps extends AdvanceReturn {
  readonly supplier: SalaryLoanSupplier;
  /** Digits only. */
  readonly amount: string;
  /** The user has accepted the supplier's terms, but the service hasn't learned of it. */
  readonly hasUntoldTerms: boolean;
}

interface IdentityCameraProps {
  readonly isFronCamera?: boolean;
  readonly mask?: ReactNode;
  readonly contentModalGuide?: () => ReactNode;
  readonly callback: (uri: string) => void;
}

export interface Bank {
  readonly name: string;
  readonly swift_code: string;
}

interface BankChoiceProps {
  readonly banks?: readonly Bank[];
  readonly onSelectBank: (bank: Bank, banks: readonly Bank[]) => void;
}

interface SupplierProps {
  readonly supplierInfo: SalaryLoanSupplier;
}

interface PartnerTermsProps {
  readonly partnerInfo: { readonly term_and_conditions?: string };
}

interface SalaryLoanProps {
  readonly data: Pick<SalaryLoan, 'id'>;
}

declare module '@/records/stored' {
  interface Records {
    allowance: EmployeeAllowance;
    overtime: EmployeeOvertime;
    loan: SalaryLoan;
    /** Terms of salary advances that the user has accepted. */
    agreement: { readonly id: string };
  }
}

declare module '@/services/navigation' {
  interface ScreenProps {
    SALARY_TABLE_LIST: object;
    VIEW_TEMPORARY_SALARY: PayslipProps;
    ALLOWANCE: AllowancesProps;
    ADD_ALLOWANCE: AllowanceFormProps;
    ADD_TIME_WORK: EmployeeMonthProps;
    ADD_NEW_TIME_WORK: OvertimeFormProps;
    KPI_LIST: KpiListProps;
    KPI_DETAIL: KpiProps;
    KPI_DETAIL_RESULT: { readonly data: Pick<KpiResult, 'id'> };
    PUNISH: object;
    PUNISH_DETAIL: object;
    ADVANCE_MONEY: object;
    ADVANCE_MONEY_DETAIL: object;
    SALARY_ADVANCE_INFORMATION: object;
    MONEY_ADVANCE_SCREEN: SalaryAdvanceRequestProps;
    KYC_FORM_INPUT: IdentityFormProps;
    CAMERA_SALARY_ADVANCE: IdentityCameraProps;
    SELECT_BANK: BankChoiceProps;
    SUPPLIER_DETAIL_SCREEN: SupplierProps;
    TERMS_OF_SERVICE_SCREEN: PartnerTermsProps;
    SALARY_ADVANCE_HISTORY: object;
    SALARY_ADVANCE_HISTORY_DETAIL: SalaryLoanProps;
  }
}
