import type { Id } from './records';

/** A shift that is offered on one day. Calls name its id `shift_week_id`. */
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
  /** The staff of the shift's week is settled. */
  readonly is_confirm?: boolean | number;
  readonly total_register?: number;
  /** Whether the signed-in employee is among them. */
  readonly is_registered?: boolean | number;
}

/** An employee placed on such a day. */
export interface ShiftStaffEntry {
  /** The placement's, by which it is taken back. Empty when the service has not told it. */
  readonly id: Id;
  readonly user_id: Id;
  readonly name?: string;
  readonly username?: string;
}

/** A day with its staff, which is also its `data`: there sectioned lists look for their rows. */
export interface StaffedShiftDay extends ShiftWeekSlot {
  readonly employees: readonly ShiftStaffEntry[];
  readonly data: readonly ShiftStaffEntry[];
}

/** Slots by the code of their shift, or by their day. */
export type ShiftWeek = Readonly<Record<string, readonly ShiftWeekSlot[]>>;
