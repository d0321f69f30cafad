import { gotoRoute } from '@/services/navigation';
import { chosenOf, type FilterSelection } from '@/ui/filters/kinds';

/** Undefined if nothing of this kind is chosen, so that it is left out of a query. */
export function idsOf(scope: FilterSelection, kind: string) {
  const ids = chosenOf(scope, kind).flatMap(({ id }) => id ?? []);
  return ids.length ? ids : undefined;
}

/** Asks whom a report is about: any number of units, or of employees. */
export const chooseScope = (
  kinds: readonly string[],
  selectedData: FilterSelection,
  onFilter: (scope: FilterSelection) => void,
) =>
  gotoRoute('GENERAL_FILTER', {
    parents: kinds,
    multiSelect: Object.fromEntries(kinds.map(kind => [kind, true])),
    selectedData,
    onFilter,
  });
