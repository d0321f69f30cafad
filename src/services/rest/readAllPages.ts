import { getRequest, readPage } from './restClient';

type Query = Parameters<typeof getRequest>[1];

/** A whole list that comes in pages, for where it can't be shown before all of it is known. */
export async function readAllPages<T>(path: string, query: Query, page = 1): Promise<readonly T[]> {
  const { data } = await getRequest<unknown>(path, { ...query, page }, { quiet: true });
  const { items, meta } = readPage<T>(data);
  const hasMore = items.length > 0 && page < Number(meta?.total_pages ?? 1);
  return hasMore ? [...items, ...(await readAllPages<T>(path, query, page + 1))] : items;
}
