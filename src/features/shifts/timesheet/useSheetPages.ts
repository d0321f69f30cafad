/*
 * Reads a branch's week in pages for either table, and hands back the query so that a caller can
 * read a part again with the same filter.
 */
import { type Row, usePages } from '@/records/usePages';
import type { PagedList } from '@/services/rest/restClient';
import type { TableProps } from './Table';

type SheetPath = 'timesheet/by-department' | 'timesheet/overlap-by-employee';

/** The rows of the branch's week. The same department or employee may be on several pages. */
export function useSheetPages<P extends SheetPath>(
  path: P,
  { week, branch }: TableProps,
  idOf: (row: Row<P>) => unknown,
) {
  const { start_date, end_date } = week;
  const query = { start_date, end_date, branch_id: branch?.id ?? 'null' };
  const pages = usePages<SheetPath, Row<P> & { readonly page?: number }>({
    path,
    query,
    toRows(data) {
      const { items = [], meta } = data as Partial<PagedList<Row<P>>>;
      return items.map(row => ({ ...row, page: meta?.current_page }));
    },
    // Department 7 on pages 1 and 2 becomes "7 1" and "7 2", so neither part displaces the other.
    keyOf: row => `${idOf(row)} ${row.page}`,
  });
  return { pages, query };
}
