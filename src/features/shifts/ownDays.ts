import { presentRows } from '@/state/rows';
import type { ShiftWeek, ShiftWeekSlot } from './records';

/**
 * Leaves out the days of other weeks. The service finds a week by its number and the year of its Monday, which
 * 1 January and 30 December 2024 share.
 */
export const onDays = <S extends ShiftWeekSlot>(slots: readonly S[], days: readonly string[]) =>
  slots.filter(({ working_day }) => days.includes(working_day));

/** The same for a whole offer. Of it only the shifts that are left. */
export const offerOnDays = (offer: ShiftWeek, days: readonly string[]): ShiftWeek =>
  Object.fromEntries(
    Object.entries(offer)
      .map(([key, slots]) => [key, onDays(presentRows(slots), days)] as const)
      .filter(([, slots]) => slots.length > 0),
  );
