import type { PagedList } from '@/services/rest/restClient';
import { usePages } from '@/ui/lists/usePages';
import type { TableProps } from './Table';

/** The rows of the branch's week. The same department or employee may be on several pages. */
export function useSheetPages<R extends object>(
  path: string,
  { week, branch }: TableProps,
  idOf: (row: R) => unknown,
) {
  const { start_date, end_date } = week;
  const query = { start_date, end_date, branch_id: branch?.id ?? 'null' };
  const pages = usePages<R & { readonly page?: number }>({
    path,
    query,
    toRows(data) {
      const { items = [], meta } = data as Partial<PagedList<R>>;
      return items.map(row => ({ ...row, page: meta?.current_page }));
    },
    keyOf: row => `${idOf(row)} ${row.page}`,
  });
  return { pages, query };
}
