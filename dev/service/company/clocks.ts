/** One clock, as it counts. */
export interface ClockRecord {
  readonly id: number;
  readonly user_id: number;
  readonly clock_type: 'clock_in' | 'clock_out';
  readonly time: string;
  /** "on_call" when it belongs to no scheduled shift. */
  readonly employee_shift_id: string;
  readonly reason?: unknown;
  /** What a device sent that had kept it. */
  readonly sent?: string;
}
