import type { Path, QueryOf, ReplyOf, RowOf } from './endpoints';
import { getRequest, readPage } from './restClient';

/** A whole list that comes in pages, for where it can't be shown before all of it is known. */
export async function readAllPages<P extends Path>(
  path: P,
  query: QueryOf<P>,
  page = 1,
): Promise<readonly RowOf<ReplyOf<'GET', P>>[]> {
  const { data } = await getRequest(path, { ...query, page }, { quiet: true });
  const { items, meta } = readPage(data);
  const hasMore = items.length > 0 && page < Number(meta?.total_pages ?? 1);
  return hasMore ? [...items, ...(await readAllPages(path, query, page + 1))] : items;
}
