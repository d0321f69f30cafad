import { useState } from 'react';
import { useRefresh } from '@/records/refresh';
import { readAllPages } from '@/services/rest/readAllPages';
import type { Id } from '@/state';
import { type DepartmentRow, toDepartments } from './rows';
import type { TableProps } from './Table';
import { useSheetPages } from './useSheetPages';

const PATH = 'timesheet/by-department';

/** The departments of the branch, of which each can be loaded again alone. */
export function useDepartments(props: TableProps) {
  const { pages, query } = useSheetPages(PATH, props, ({ id }) => id);
  const [renewed, setRenewed] = useState<readonly DepartmentRow[]>([]);
  useRefresh(() => setRenewed([]));

  function reload() {
    setRenewed([]);
    pages.reload();
  }
  function renewAll() {
    setRenewed([]);
    pages.renew();
  }
  const renew = (department_id: Id) =>
    readAllPages(PATH, { ...query, department_id }).then(
      loaded => setRenewed(rows => [...rows.filter(({ id }) => id !== department_id), ...loaded]),
      // The list then shows the failure: in a dialog it would seem to be that of the change.
      reload,
    );
  const others = pages.rows.filter(({ id }) => !renewed.some(row => row.id === id));
  return {
    pages: { ...pages, reload },
    departments: toDepartments([...others, ...renewed]),
    renew,
    renewAll,
  };
}
