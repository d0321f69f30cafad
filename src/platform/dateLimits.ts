export interface DateLimits {
  readonly minDate?: Date;
  readonly maxDate?: Date;
}

/** The time itself, or the nearest one that may be chosen. */
export const withinLimits = (time: Date, { minDate = time, maxDate = time }: DateLimits) =>
  time < minDate ? minDate : time > maxDate ? maxDate : time;
