import { getRequest } from '@/services/rest/restClient';
import type { Query } from '@/ui/lists/usePages';

/** The figures of a report. A reply without them counts as a failure, so that people can try again. */
export async function readItems<T>(path: string, query?: Query) {
  const { data } = await getRequest<{ readonly items?: T | null }>(path, query, { quiet: true });
  if (!data?.items) throw new Error('The report has no figures');
  return data.items;
}
