import { getRequest } from '@/services/rest/restClient';
import type { RequestFilter } from '@/state';
import { useLoad } from '@/ui/useLoad';

/** The status tabs with their numbers. Those of the last filter stay until the new ones arrive. */
export const useRequestTabs = (query: RequestFilter) =>
  useLoad(async () => {
    const path = 'request/employee-shift-request-tabs';
    const options = { quiet: true, areListsIndexed: true };
    const { data } = await getRequest(path, query, options);
    if (!data?.length) throw new Error('There are no tabs');
    return data;
  }, JSON.stringify(query));
