import { useState } from 'react';
import { fetchRequestTabs, getLatestRequestTabs } from '@/services/requestTabs';
import type { RequestFilter } from '@/state';
import { useStored } from '@/ui/stored';
import { useLoad } from '@/ui/useLoad';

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
