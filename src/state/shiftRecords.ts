import type { Id } from './records';

/** A shift offered on one day. Requests call its id `shift_week_id`. */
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

/** An employee assigned to a shift on one day. */
export interface ShiftStaffEntry {
  /** The id of the assignment, needed to remove it. Empty if the service didn't return one. */
  readonly id: Id;
  readonly user_id: Id;
  readonly name?: string;
  readonly username?: string;
}

/** A day of a shift with its staff. `data` is the same list: sectioned lists look for their rows there. */
export interface StaffedShiftDay extends ShiftWeekSlot {
  readonly employees: readonly ShiftStaffEntry[];
  readonly data: readonly ShiftStaffEntry[];
}

/** Slots keyed by the code of their shift, or by their day. */
export type ShiftWeek = Readonly<Record<string, readonly ShiftWeekSlot[]>>;
