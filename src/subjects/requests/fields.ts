import type { Form } from '@/platform/files/form';
import type { Files } from '@/services/rest/endpoints';
import type { Id } from '@/state';

/** What people list in a form: "items[0][name]" and so on. */
type Lines<List extends string, Field extends string> = {
  readonly [Part in `${List}[${number}][${Field}]`]?: unknown;
};

type Documents = Files<'images_name[]'>;

type Period = {
  readonly from_date?: string;
  readonly to_date?: string;
};

/** The account to which money goes. */
type Account = {
  readonly bank_name?: string;
  readonly account_number?: string;
  readonly account_name?: string;
};

/** A kind of the type that the company has made. */
type SubType = {
  readonly sub_request_type?: string;
  readonly sub_request_type_id?: Id;
};

/** Who asks, or for whom a leader does. */
type Asked<Type extends string> = {
  readonly type: Type;
  readonly user_id?: Id;
};

/** Times are those of the user's clock: "YYYY-MM-DD HH:mm". */
type ShiftTimes = {
  readonly from_time?: string;
  readonly to_time?: string;
  readonly employee_shift_ids: readonly (Id | undefined)[];
  /** Their kinds, in the same order. */
  readonly shift_ids: readonly (Id | undefined)[];
};

/** The colleague who takes over a shift, and the one that they give for it. */
export type ReceiverFields = {
  readonly to_user_id?: Id;
  readonly to_employee_shift_id?: Id;
  readonly to_shift_id?: Id;
  readonly to_working_day?: string;
};

export type LeaveFields = Period & {
  readonly user_id?: Id;
  /** How long it is: the `value` and the `id` of a `DayOffKind`. */
  readonly type?: Id;
  readonly type_id?: Id;
  /** Only for a part of a day. */
  readonly start_time?: string;
  readonly end_time?: string;
  readonly workingday_config_id?: Id;
  readonly employee_dayleft_id?: Id;
  readonly shift_ids: readonly (Id | undefined)[];
  readonly is_recommended?: number;
  readonly reason: string;
  readonly exchange_content?: string;
  readonly handover_to?: Id | null;
  readonly tel?: string;
  readonly status: 0;
  /** There is leave on that day already, and it is wanted all the same. */
  readonly is_force_create?: 1;
};

export type OvertimeFields = {
  readonly user_id?: Id;
  readonly user_ids?: readonly Id[];
  readonly start_time?: string;
  readonly end_time?: string;
  readonly rest_start_time?: string;
  readonly rest_end_time?: string;
  readonly month?: string;
  readonly year?: string;
  readonly overtime_type_id?: Id;
  readonly branch_overtime_id?: Id;
  readonly proposer?: Id;
  readonly reason?: string;
  readonly status_value: 0;
};

/** Money that is added to somebody's pay, or taken off it. */
export type AllowanceFields = {
  readonly parent_alias: 'tam-ung' | 'ky-luat' | 'thuong';
  readonly user_id?: Id;
  readonly allowance_id?: Id;
  readonly allowance_day: string;
  readonly title: string;
  readonly amount: Id;
  readonly reason_content: string;
  readonly status: 0;
};

export type MealFields = Asked<'meal'> &
  Period & {
    readonly shift_id?: Id;
    readonly meal_type_id?: Id;
    readonly meal_coefficient: number | null;
    readonly note?: string;
  };

/** What each type of request consists of, if it has no address of its own. */
export interface RequestFields {
  'business-trip': Asked<'business-trip'> & ShiftTimes & { readonly place: string; readonly reason: string };
  'late-soon': Asked<'late-soon'> & ShiftTimes & { readonly reason: string; readonly status: 0 };
  'shift-change': ReceiverFields & {
    readonly type: 'shift-change';
    readonly from_user_id?: Id;
    readonly from_employee_shift_id?: Id;
    readonly from_shift_id?: Id;
    readonly from_working_day: string;
    readonly reason: string;
  };
  'register-shift': Asked<'register-shift'> & {
    readonly shift_week_id?: Id;
    readonly date: string;
    readonly note?: string;
  };
  'quit-work': Asked<'quit-work'> & {
    readonly date: string;
    readonly reason: string;
    readonly handover_user_id?: Id;
  };
  /** Other clock times. */
  'employee-shift': Asked<'employee-shift'> &
    Documents & {
      readonly employee_shift_id?: Id;
      readonly working_day: string;
      readonly checkin_time: string;
      readonly checkout_time: string;
      readonly reason: string;
    };
  /** An allowance whose approvers somebody has named. */
  advance: Asked<'advance'> & AllowanceFields;
  payment: Asked<'payment'> &
    Documents &
    Omit<Account, 'account_number'> & {
      readonly bank_account?: string;
      readonly payment_type_id?: Id;
      readonly date: string;
      readonly total_amount: Id;
      readonly title: string;
      readonly purpose: string;
      readonly reason: string;
      readonly status: 0;
    };
  'general-request-form': Asked<'general-request-form'> &
    Documents &
    Account &
    SubType &
    Lines<'detail_items', 'content' | 'amount' | 'price' | 'note'> & {
      readonly payment_type_id?: Id;
      readonly date: string;
      readonly purpose: string;
      readonly status: 0;
    };
  'advance-reimbursement': Asked<'advance-reimbursement'> &
    Omit<RequestFields['general-request-form'], 'type'> & {
      readonly title: string;
      readonly advance_group_id?: Id;
      /** The advances that are accounted for. */
      readonly [advance: `advance_ids[${number}]`]: Id;
    };
  purchase: Asked<'purchase'> &
    Documents &
    Lines<'products', 'name' | 'amount' | 'price'> & {
      readonly payment_type_id?: Id;
      readonly date: string;
      readonly note?: string;
      readonly status: 0;
    };
  /** Each cost has documents of its own. */
  'payment-cost': Asked<'payment-cost'> &
    Documents &
    Lines<'costs', 'name' | 'description' | 'price'> & {
      readonly [Part in `costs[${number}][images][]`]?: unknown;
    } & { readonly status: 0 };
  'borrow-items': Asked<'borrow-items'> &
    Documents &
    Period &
    Lines<'items', 'name' | 'amount'> & { readonly note?: string; readonly status: 0 };
  'borrow-vehicle': Asked<'borrow-vehicle'> &
    Documents &
    Period & {
      readonly vehicle_type?: string;
      readonly amount: Id;
      readonly start_point?: string;
      readonly end_point?: string;
      readonly reason: string;
      readonly status: 0;
    };
}

/** What a form with documents sends. */
export type FormOf<Type extends keyof RequestFields> = Promise<Form<keyof RequestFields[Type] & string>>;
