import { gotoRoute } from '@/services/navigation';
import type { FilterSelection } from '@/subjects/filters/kinds';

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
