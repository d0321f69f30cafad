import { useState } from 'react';
import { useStored } from '@/records/stored';
import { useLoad } from '@/records/useLoad';
import type { RequestFilter } from '@/state';
import { fetchRequestTabs, getLatestRequestTabs } from '@/subjects/requests/requestTabs';

/** The status tabs with their numbers. The latest ones stay until the new ones arrive. */
export function useRequestTabs(query: RequestFilter) {
  const [latest] = useState(getLatestRequestTabs);
  const load = useLoad(async () => {
    const tabs = await fetchRequestTabs(query);
    if (!tabs) throw new Error('There are no tabs');
    return tabs;
  }, JSON.stringify(query));
  useStored('request', load.retry);
  return { ...load, data: load.data ?? latest };
}
