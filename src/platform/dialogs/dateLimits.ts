export interface DateLimits {
  readonly minDate?: Date;
  readonly maxDate?: Date;
}

/** The time itself if it may be chosen, otherwise the nearest one that may. */
export function withinLimits(time: Date, { minDate = time, maxDate = time }: DateLimits) {
  if (time < minDate) return minDate;
  return time > maxDate ? maxDate : time;
}
