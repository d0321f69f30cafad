import { enumerateDaysOfWeek } from '@/services/dates';
import type { ShiftWeek, ShiftWeekSlot } from '@/state';

/**
 * Removes the days of other weeks. The service finds a week by its number and the year of its Monday, which 1
 * January and 30 December 2024 share.
 */
export function ofWeek<S extends ShiftWeekSlot>(slots: readonly S[], first_day: string) {
  const days = enumerateDaysOfWeek(first_day);
  return slots.filter(({ working_day }) => days.includes(working_day));
}

export const offerOfWeek = (offer: ShiftWeek | undefined, first_day: string): ShiftWeek =>
  Object.fromEntries(
    Object.entries(offer ?? {})
      .map(([key, slots = []]) => [key, ofWeek(slots, first_day)] as const)
      .filter(([, slots]) => slots.length > 0),
  );
