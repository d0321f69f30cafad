/*
 * Holds the search text and the chosen region, branch, department and position, and derives from
 * them the query, the names to show and the call that opens the filter screen. The selection
 * starts from the user's organization and is replaced by what that screen hands back.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { gotoRoute } from '@/services/navigation';
import { isUserManager, isUserRegion } from '@/services/session/roles';
import { selectors } from '@/state';
import { type StaffFilters, scopeOf } from '@/subjects/employees/staffScope';
import { namesOf } from '@/subjects/filters/kinds';
import { useSearch } from '@/ui/lists/useSearch';

const kinds = ['region', 'branch', 'department', 'position'] as const;

/** Whom the lists and their counts are narrowed to. */
export function useWorkingFilter() {
  const organization = useSelector(selectors.getUserOrganization);
  // The service doesn't keep heads of a branch to their own.
  const ownBranch =
    isUserManager(organization) || isUserRegion(organization) ? undefined : organization?.branch_id;
  // The function runs on the first render only, so a later change of organization leaves the
  // selection as it is, while `ownBranch` is worked out anew each time.
  const [selection, setSelection] = useState<StaffFilters>(() =>
    ownBranch ? { branch: { id: ownBranch } } : scopeOf(organization),
  );
  const { text, onSearch } = useSearch(1000);
  // An empty search becomes undefined. If a user with own branch 11 clears the branch,
  // `selection.branch` is gone but the query still asks for 11.
  return {
    onSearch,
    filteredBy: namesOf({ ...selection }),
    query: {
      filter_name: text || undefined,
      'region_ids[]': selection.region?.id,
      'branch_ids[]': selection.branch?.id ?? ownBranch,
      'department_ids[]': selection.department?.id,
      'position_ids[]': selection.position?.id,
    },
    // Kinds without an id are left out: a selection of just branch 11 gives `{ branch: { id: 11 }
    // }`.
    open: () =>
      gotoRoute('GENERAL_FILTER', {
        parents: kinds,
        selectedData: Object.fromEntries(
          kinds.flatMap(kind => (selection[kind]?.id ? [[kind, selection[kind]]] : [])),
        ),
        // Replaces the selection instead of merging, so a kind that is absent from `chosen` is
        // cleared.
        onFilter: (chosen: StaffFilters) => setSelection(chosen),
      }),
  };
}
