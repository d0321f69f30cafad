import type { ApiResponse } from '@/services/rest/restClient';

/** The figures of a report. A reply without them counts as a failure, so that people can try again. */
export async function readItems<T>(report: Promise<ApiResponse<{ readonly items?: T } | undefined>>) {
  const { data } = await report;
  if (!data?.items) throw new Error('The report has no figures');
  return data.items;
}
