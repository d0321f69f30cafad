import type { ElementItem, Id, Unit } from '@/state';

/** Hours from 24 on belong to the next day. */
export interface TimeSpan {
  readonly start_hour_obj?: ElementItem;
  readonly start_minute_obj?: ElementItem;
  readonly end_hour_obj?: ElementItem;
  readonly end_minute_obj?: ElementItem;
}

/** How the service wants a time span: by the ids of its items. */
export interface SentTimeSpan {
  readonly start_hour_id: Id;
  readonly start_minute_id: Id;
  readonly end_hour_id: Id;
  readonly end_minute_id: Id;
}

/** Only a "rest" is paid. */
type BreakType = 'rest' | 'meal';

export interface BreakTime extends TimeSpan {
  readonly type: BreakType;
}

export interface ShiftDefinition extends TimeSpan {
  readonly id: Id;
  readonly name?: string;
  /** A code made from the name. */
  readonly shift_key?: string;
  /** Missing on old shifts. */
  readonly timezone?: string;
  readonly coefficient?: number;
  readonly is_overtime_shift?: boolean | number;
  readonly break_times?: readonly BreakTime[];
}

/** A branch or a position. */
interface Place {
  readonly value: Id;
  readonly label: string;
}

/** Whose staff may take a shift. */
export interface Scope {
  readonly branches: readonly Place[];
  readonly departments: readonly Unit[];
  readonly positions: readonly Place[];
}

/** Where and on which weekdays a shift applies. Lists send only the first three fields. */
export interface ShiftAssignment {
  readonly id: Id;
  readonly title?: string;
  readonly shift: ShiftDefinition;
  readonly branches?: readonly Place[];
  /** From Monday to Sunday. */
  readonly assignments?: readonly unknown[];
  readonly generate_timekeeping_type_obj?: { readonly key: string };
}

/** What creates or changes a shift together with its assignment. */
export interface ShiftBody {
  readonly shift: SentTimeSpan & {
    readonly id?: Id;
    readonly status: 1;
    readonly type: 'shift_working';
    readonly name: string;
    readonly shift_key: string;
    readonly timezone?: string;
    /** A number as text. */
    readonly coefficient: string;
    readonly branch_ids: readonly Id[];
    readonly is_overtime_shift?: boolean | number;
  };
  readonly shift_assignment: {
    readonly id?: Id;
    readonly branch_ids: readonly Id[];
    /** From Monday to Sunday. */
    readonly assignments: readonly (0 | 1)[];
    readonly generate_timekeeping_type: string;
  };
  readonly break_times: readonly (SentTimeSpan & { readonly type: BreakType })[];
}

/** A shift on one day for which employees can register. */
export interface OpenShift {
  readonly id: Id;
  readonly shift_name?: string;
  readonly working_day: string;
  readonly start_time: string;
  readonly end_time: string;
  readonly timezone?: string;
  readonly total_employees?: number;
  readonly registered_employees?: number;
  /** 1 until it is published. */
  readonly is_draft?: number;
}

/** A shift on one day of a branch. Requests call its id `shift_week_id`. */
export interface ShiftWeekSlot {
  readonly id: Id;
  readonly shift_id: Id;
  readonly name?: string;
  /** "YYYY-MM-DD" */
  readonly working_day: string;
  readonly start_time?: string;
  readonly end_time?: string;
  readonly timezone?: string;
  readonly shift_type?: string;
  /** Whether the shift's staff for that week has been confirmed. */
  readonly is_confirm?: boolean | number;
  readonly total_register?: number;
  /** Whether the signed-in employee has registered. */
  readonly is_registered?: boolean | number;
}

/** An employee on a shift of one day. */
export interface ShiftStaffEntry {
  /** Removes the employee from the shift. */
  readonly id: Id;
  readonly user_id: Id;
  readonly name?: string;
}

export interface StaffedShiftDay extends ShiftWeekSlot {
  readonly employees?: readonly ShiftStaffEntry[];
}

/** Keyed by the code of the shift, or by day. */
export type ShiftWeek = Readonly<Record<string, readonly ShiftWeekSlot[]>>;
