import { useState } from 'react';
import { readAllPages } from '@/services/rest/readAllPages';
import type { Id } from '@/state';
import { type DepartmentRow, toDepartments } from './rows';
import type { TableProps } from './Table';
import { useSheetPages } from './useSheetPages';

const PATH = 'timesheet/by-department';

interface Renewed {
  readonly rows: readonly DepartmentRow[];
  /** The first row of the list in which they stand. Once that has been loaded again, it is newer. */
  readonly first?: DepartmentRow;
}

/** The departments of the branch, of which each can be loaded again alone. */
export function useDepartments(props: TableProps) {
  const { pages, query } = useSheetPages(PATH, props, ({ id }) => id);
  const [first] = pages.rows;
  const [renewed, setRenewed] = useState<Renewed>({ rows: [] });
  const rowsOf = (held: Renewed) => (held.first === first ? held.rows : []);

  function renew(department_id: Id) {
    // If the list is being read, that may have been before the change.
    if (first) pages.update(first);
    return readAllPages(PATH, { ...query, department_id }).then(
      loaded =>
        setRenewed(held => ({
          first,
          rows: [...rowsOf(held).filter(({ id }) => id !== department_id), ...loaded],
        })),
      // The list then shows the failure: in a dialog it would seem to be that of the change.
      pages.renew,
    );
  }
  const latest = rowsOf(renewed);
  const others = pages.rows.filter(({ id }) => !latest.some(row => row.id === id));
  return { pages, departments: toDepartments([...others, ...latest]), renew };
}
