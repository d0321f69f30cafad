import { useState } from 'react';
import { tellFailure } from '@/services/notices/failures';
import { getRequest, type PagedList } from '@/services/rest/restClient';
import type { Id } from '@/state';
import { useRefresh } from '@/ui/refresh';
import { type DepartmentRow, toDepartments } from './rows';
import type { TableProps } from './Table';
import { useSheetPages } from './useSheetPages';

const PATH = 'timesheet/by-department';

/** The departments of the branch, of which each can be loaded again alone. */
export function useDepartments(props: TableProps) {
  const { pages, query } = useSheetPages<DepartmentRow>(PATH, props, ({ id }) => id);
  const [renewed, setRenewed] = useState<readonly DepartmentRow[]>([]);
  useRefresh(() => setRenewed([]));

  const renew = (department_id: Id) =>
    getRequest<PagedList<DepartmentRow>>(PATH, { ...query, page: 1, department_id }, { quiet: true }).then(
      ({ data }) => setRenewed(rows => [...rows.filter(({ id }) => id !== department_id), ...data.items]),
      error => tellFailure(error, true),
    );
  function reload() {
    setRenewed([]);
    pages.reload();
  }
  const others = pages.rows.filter(({ id }) => !renewed.some(row => row.id === id));
  return { pages: { ...pages, reload }, departments: toDepartments([...others, ...renewed]), renew };
}
