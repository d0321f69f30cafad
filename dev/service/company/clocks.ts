/** A clock event that counts. */
export interface ClockRecord {
  readonly id: number;
  readonly user_id: number;
  readonly clock_type: 'clock_in' | 'clock_out';
  readonly time: string;
  /** "on_call" when it belongs to no scheduled shift. */
  readonly employee_shift_id: string;
  readonly reason?: unknown;
  /** The body of an event that was made offline, to recognise it if it is sent again. */
  readonly sent?: string;
}
