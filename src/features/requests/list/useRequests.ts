import { type Pages, usePages } from '@/records/usePages';
import { uncheckedPath } from '@/services/rest/endpoints';
import type { EmployeeRequest } from '@/state';
import type { Listing } from './useRequestFilter';

/** The requests of one tab; none until its key is known. */
export const useRequests = (key: string | undefined, { query, list }: Listing): Pages<EmployeeRequest> =>
  usePages({
    // The tab's key is a query.
    path: key === undefined ? key : uncheckedPath<readonly EmployeeRequest[]>(`request/list-request${key}`),
    query,
    list,
    areListsIndexed: true,
    kind: 'request',
    // Each tab has another status.
    keeps: () => false,
  });
