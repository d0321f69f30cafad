import { useLoad } from '@/records/useLoad';
import { getRequest, readPage } from '@/services/rest/restClient';
import type { ChartQuery } from '../endpoints';
import { readItems } from '../readItems';

/** Numbers and bars let the pies go first, so that a large dashboard doesn't ask for everything at once. */
const delays: Readonly<Record<string, number>> = { number: 1000, bar: 500, table: 500 };

/** The figures of a chart. */
export const useChartData = (type: string, query: ChartQuery) =>
  useLoad(async () => {
    await new Promise(resolve => setTimeout(resolve, delays[type] ?? 0));
    return readPage(await readItems(getRequest('customized-chart/get-report-data', query, { quiet: true })))
      .items;
  }, JSON.stringify(query));
