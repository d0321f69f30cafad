import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { NotSent } from '@/services/notices/failures';
import type { Path, QueryOf, ReplyOf, RowOf } from '@/services/rest/endpoints';
import { getRequest, readKnownPage } from '@/services/rest/restClient';
import { isGone } from '@/services/rest/restError';
import type { Id } from '@/state';
import { isSameId } from '@/state/rows';

/** For the `read` of `changeRecord`, where the service has a call for the single record. */
export const readFrom =
  <P extends Path>(path: P, query: QueryOf<P>) =>
  async () =>
    (await getRequest(path, query, { quiet: true })).data;

type Row<P extends Path> = RowOf<NonNullable<ReplyOf<'GET', P>>>;

/** The same where only a list has the record. Some lists end with an empty page, and others have no pages at all. */
export const readRowFrom =
  <P extends Path>(path: P, query: QueryOf<P>, id?: Id) =>
  async (): Promise<Row<P> | undefined> => {
    const seen = new Set<string>();
    for (let page = 1; ; page++) {
      const { data } = await getRequest(path, { ...query, page }, { quiet: true });
      const { items, meta } = readKnownPage(data as readonly { readonly id?: Id }[] | undefined);
      const found = items.find(row => isSameId(row.id, id));
      const isOver =
        items.every(row => seen.has(String(row.id))) || page >= Number(meta?.total_pages ?? Infinity);
      if (found || isOver) return found as Row<P> | undefined;
      for (const row of items) seen.add(String(row.id));
    }
  };

/** What `read` finds. If it is gone, people read that. */
export async function readPresent<T>(read: () => Promise<T | undefined>): Promise<T> {
  const found = await read().catch(error => {
    if (!isGone(error)) throw error;
  });
  if (!found) throw new NotSent(getIntl().formatMessage(Messages.no_longer_there));
  return found;
}
