import type { Path, QueryOf, ReplyOf, RowOf } from './endpoints';
import { toPortions } from './portions';
import { getRequest, readPage } from './restClient';

const AT_ONCE = 5;

/** A whole list that comes in pages, for where it can't be shown before all of it is known. */
export async function readAllPages<P extends Path>(
  path: P,
  query: QueryOf<P>,
): Promise<readonly RowOf<ReplyOf<'GET', P>>[]> {
  const read = async (page: number) =>
    readPage((await getRequest(path, { ...query, page }, { quiet: true })).data);
  const { items, meta } = await read(1);
  const rows = [...items];
  const others = Array.from({ length: Number(meta?.total_pages ?? 1) - 1 }, (_, at) => at + 2);
  for (const pages of toPortions(others, AT_ONCE))
    for (const page of await Promise.all(pages.map(read))) rows.push(...page.items);
  return rows;
}
