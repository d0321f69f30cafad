/** A clock event that counts. */
export interface ClockRecord {
  readonly id: number;
  readonly user_id: number;
  readonly shop_id: number;
  readonly clock_type: 'clock_in' | 'clock_out';
  readonly time: string;
  /** "on_call" when it belongs to no scheduled shift. */
  readonly employee_shift_id: string;
  /** What it was made with, or "admin" if others clocked for the employee. */
  readonly device: string;
  readonly reason?: unknown;
  /** A manager has taken it back. */
  readonly isRemoved?: boolean;
  /** Only if the service has closed a shift by itself: when that began, and when it was closed. */
  readonly closing?: { readonly since: string; readonly at: string };
  /** Only events that were kept on the device, and came late, have this. */
  readonly late?: {
    /** The body, to recognise the event if it is sent again. */
    readonly sent: string;
    readonly clock_type?: 'clock_in' | 'clock_out';
    readonly shiftId?: string;
  };
}
