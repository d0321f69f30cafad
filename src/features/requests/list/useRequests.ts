import { type Pages, usePages } from '@/records/usePages';
import { uncheckedPath } from '@/services/rest/endpoints';
import type { EmployeeRequest, RequestFilter } from '@/state';

/** The requests of one tab; none until its key is known. */
export const useRequests = (key: string | undefined, query: RequestFilter): Pages<EmployeeRequest> =>
  usePages({
    // The tab's key is a query.
    path: key === undefined ? key : uncheckedPath<readonly EmployeeRequest[]>(`request/list-request${key}`),
    query,
    areListsIndexed: true,
    kind: 'request',
    // Each tab has another status.
    keeps: () => false,
  });
