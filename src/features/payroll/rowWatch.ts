import { createQueue } from '@/services/queue';
import type { Path, QueryOf } from '@/services/rest/endpoints';
import { getRequest, readKnownPage, readPage } from '@/services/rest/restClient';
import type { Id } from '@/state';

type Rows = readonly { readonly id: Id }[] | undefined;

/** People take the same amount month after month, so only another row in a list tells that something has arrived. */
export function createRowWatch<P extends Path>(path: P, query?: QueryOf<P>) {
  const inTurn = createQueue();
  let noted: readonly Id[] | undefined;
  const load = async () => (await getRequest(path, query, { quiet: true })).data;
  return {
    /** Resolves to whether there is a row that wasn't there the last time. */
    note: () =>
      inTurn(async () => {
        const before = noted;
        noted = readPage((await load()) as Rows).items.map(({ id }) => id);
        return Boolean(before) && noted.some(id => !before?.includes(id));
      }),
    /** Undefined if nothing was noted. */
    async hasNew() {
      const before = noted;
      return before && readKnownPage((await load()) as Rows).items.some(({ id }) => !before.includes(id));
    },
  };
}
