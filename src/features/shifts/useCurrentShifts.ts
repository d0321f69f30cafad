import { useLoad } from '@/records/useLoad';
import { readAllPages } from '@/services/rest/readAllPages';
import { idsOf, isSameId } from '@/state/rows';
import type { OpenShift } from './records';

export async function readCurrentShifts(known: readonly OpenShift[], isOffer = false) {
  const days = [...new Set(known.map(({ working_day }) => working_day))];
  const lists = await Promise.all(
    days.map(day => {
      const period = { start_date: day, end_date: day };
      return isOffer
        ? readAllPages('open-shift-registeration/list', period)
        : readAllPages('open-shift/list', period);
    }),
  );
  const listed = lists.flat(2);
  return known.flatMap(({ id }) => listed.find(one => isSameId(one.id, id)) ?? []);
}

/**
 * Open shifts as they are now: others register for them, publish and delete them. Without those that are gone or, for
 * an employee, can't be taken any more.
 */
export function useCurrentShifts(known: readonly OpenShift[], isOffer = false) {
  const load = useLoad(() => readCurrentShifts(known, isOffer), idsOf(known).join());
  return load.data ?? known;
}
