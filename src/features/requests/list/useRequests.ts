import { uncheckedPath } from '@/services/rest/endpoints';
import type { EmployeeRequest, RequestFilter } from '@/state';
import { type Pages, usePages } from '@/ui/lists/usePages';

/** The requests of one tab; none until its key is known. */
export const useRequests = (key: string | undefined, query: RequestFilter): Pages<EmployeeRequest> =>
  usePages({
    // The tab's key is a query.
    path: key === undefined ? key : uncheckedPath<readonly EmployeeRequest[]>(`request/list-request${key}`),
    query,
    areListsIndexed: true,
  });

/** Takes out what has been decided. What moves up from the next page is loaded, before anybody misses it. */
export function takeOut(pages: Pages<EmployeeRequest>, decided: readonly EmployeeRequest[]) {
  if (!decided.length) return;
  const keys = new Set(decided.map(pages.keyOf));
  for (const request of pages.rows) if (keys.has(pages.keyOf(request))) pages.remove(request);
  if (pages.rows.every(request => keys.has(pages.keyOf(request)))) pages.reload();
  else pages.more();
}
