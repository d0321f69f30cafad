import type { EmployeeShift } from './clockRecords';
import type { Id } from './records';

/*
 * What employees ask for. Times are text, as in `clockRecords`; days are "YYYY-MM-DD". The fields of one type are
 * missing in all others.
 */

type Flag = boolean | number;

interface Named {
  readonly name?: string;
}

/** Somebody, as requests refer to them. */
export interface Person extends Named {
  readonly id: Id;
  /** The address of a picture. */
  readonly signature_image?: string;
}

export interface Decision {
  /** 1 for approved, -1 for denied. */
  readonly status: number | string;
  readonly confirmed_at: string;
  readonly confirm_reason?: string | null;
}

/** What a request, a leave, an advance or a loan says about its approval. */
export interface ApprovalProcess {
  readonly approval_process?: {
    readonly process?: readonly { readonly approvers?: readonly Person[] | null }[] | null;
  } | null;
  readonly approval_process_history?: {
    /** Counts from 0. Those before it are complete. */
    readonly current_step?: number;
    /** By step, then by the approver's id. */
    readonly confirm_info_by_steps?: Readonly<Record<string, Readonly<Record<string, Decision>> | undefined>>;
  } | null;
  /** 1 for approved, 0 for pending; everything else means denied. */
  readonly status?: number | string | null;
}

interface StoredFile {
  readonly path: string;
  readonly url?: string;
  readonly filename?: string;
  readonly mime?: string;
}

/** A thing, a cost or a service, in the lists of which several types consist. */
export interface RequestLine extends Named {
  readonly content?: string;
  readonly amount?: number;
  readonly price?: number;
  readonly description?: string;
  readonly note?: string;
  readonly files?: readonly StoredFile[];
}

interface TimeFields {
  readonly date?: string;
  readonly from_date?: string;
  readonly to_date?: string;
  readonly from_time?: string;
  readonly to_time?: string;
  readonly start_time?: string;
  readonly end_time?: string;
  readonly shifts?: readonly (Named & { readonly timezone?: string })[];
  readonly shift_obj?: Named;
  readonly shift_week_obj?: Named;
}

/** "HH:mm", and the same with the date. */
export interface ClockTimes {
  readonly checkin_time?: string;
  readonly checkout_time?: string;
  readonly checkin_datetime?: string;
  readonly checkout_datetime?: string;
}

/** The clock times that an employee asks for, in place of those of the shift. */
interface CorrectionFields extends ClockTimes {
  readonly employee_shift_obj?: EmployeeShift & ClockTimes;
  readonly history_checkinout?: readonly {
    readonly date?: string;
    readonly timezone?: string;
    readonly affter_checkin_time?: string;
    readonly affter_checkout_time?: string;
  }[];
}

interface ShiftChangeFields {
  readonly from_user_obj?: Person;
  readonly from_shift_obj?: Named;
  readonly from_employee_shift_obj?: EmployeeShift;
  readonly from_working_day?: string;
  readonly to_user_obj?: Person;
  readonly to_shift_obj?: Named;
  readonly to_employee_shift_obj?: EmployeeShift;
  readonly to_working_day?: string;
}

interface MoneyFields {
  readonly title?: string;
  readonly amount?: number;
  readonly total_amount?: number;
  readonly total_money?: number;
  readonly purpose?: string;
  readonly payment_type?: Named;
  /** With a `value` of 0 the money goes to a bank account. */
  readonly payment_type_obj?: Named & { readonly value?: Id };
  readonly bank_name?: string;
  readonly bank_account?: string;
  readonly account_name?: string;
  readonly account_number?: string;
  readonly sub_request_type_obj?: Named & { readonly value?: string };
  readonly advance_group_obj?: Named;
  /** Positive if the employee owes it to the company. */
  readonly money_reimburse?: number;
  readonly advances_obj?: readonly EmployeeRequest[];
  readonly products?: readonly RequestLine[];
  readonly costs?: readonly RequestLine[];
  readonly items?: readonly RequestLine[];
  readonly detail_items?: readonly RequestLine[];
}

interface PayFields {
  readonly overtime_hour?: number;
  readonly overtime_type?: Named;
  readonly branch_overtime_obj?: Named;
  /** The entry that a decision changes. */
  readonly employee_overtime_id?: Id;
  readonly allowance_id?: Id;
  readonly allowance_name?: string;
  readonly allowance_day?: string;
}

interface LeaveFields {
  /** The entry that a decision changes. */
  readonly onleave_id?: Id;
  /** 0 for one day, 1 for several, more for a part of a day. */
  readonly onleave_type?: number;
  readonly workingday_config?: Named;
  readonly total_day?: number;
  readonly start_datetime?: string;
  readonly end_datetime?: string;
  readonly exchange_content?: string;
  readonly handover_to_obj?: Person;
  readonly tel?: string;
}

interface OtherFields {
  readonly place?: string;
  readonly vehicle_type?: string;
  readonly start_point?: string;
  readonly end_point?: string;
  readonly meal_coefficient?: number;
  readonly meal_type_obj?: Named;
  readonly handover_user_obj?: Person;
}

/** What was entered into the form of a type that the company has added. */
interface CustomFields {
  readonly type_default?: readonly {
    /** Companies name their questions as they like, or not at all. */
    readonly field_name?: string;
    readonly type: string;
    readonly value_content?: string | number;
    readonly is_format_number?: Flag;
  }[];
  /** If there are any, they replace the `files` of the request. */
  readonly type_files?: readonly { readonly value_content?: { readonly files?: readonly StoredFile[] } }[];
}

export interface EmployeeRequest
  extends ApprovalProcess,
    TimeFields,
    CorrectionFields,
    ShiftChangeFields,
    MoneyFields,
    PayFields,
    LeaveFields,
    OtherFields {
  readonly id: Id;
  /** A `RequestTypeKey`, or the key of a type that the company has added. */
  readonly type: string;
  readonly status: number;
  readonly serial?: string;
  readonly reason?: string;
  /** Shown if there is no `reason`. */
  readonly note?: string;
  readonly created_at?: string;
  readonly updated_at?: string;
  readonly user_obj?: Person;
  readonly created_user_obj?: Person;
  readonly branch_obj?: Named;
  readonly department_obj?: Named;
  readonly position_obj?: Named;
  readonly type_obj?: { readonly label: string };
  /** In place of `type_obj`, if the company has added the type. */
  readonly type_name?: string;
  readonly is_custom_request?: Flag;
  readonly custom_fields?: CustomFields;
  readonly files?: readonly StoredFile[];
  readonly approver_obj?: readonly Person[];
  /** Who has decided last, and why. */
  readonly confirm_user_obj?: Person;
  readonly confirm_reason?: string;
  /** What the signed-in user can do now: decide, deny, withdraw. */
  readonly is_approvable?: Flag;
  readonly is_cancelable?: Flag;
  readonly is_deletable?: Flag;
}

/** A tab of the request list: a status, and the number of requests that have it. */
export interface RequestTab {
  /** The query that lists these requests: "?status=0". */
  readonly key: string;
  readonly hash?: string;
  readonly name: string;
  readonly color?: string;
  readonly textColor?: string;
  readonly number_of_request: number;
}

export type RequestFilter = Readonly<Record<string, Id | readonly Id[] | undefined>>;
