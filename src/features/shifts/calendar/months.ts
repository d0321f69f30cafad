import { dayjs } from '@/services/dates/dayjs';
import type { Day } from '@/ui/calendar/period';

/** One can leaf through the months of last year, this year and the next. */
export const MONTHS = 36;

/** Where each month is among them. */
export function monthsAround(today: Day) {
  const first = dayjs.utc(today).startOf('year').subtract(1, 'year');
  return {
    monthAt: (page: number) => first.add(page, 'month'),
    /** The nearest one, for a day outside of them. */
    pageOf: (day: Day) => Math.min(MONTHS - 1, Math.max(0, dayjs.utc(day).diff(first, 'month'))),
  };
}
