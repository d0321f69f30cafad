import { createQueue } from '@/services/queue';
import { getRequest, readKnownPage, readPage } from '@/services/rest/restClient';
import type { Id } from '@/state';
import type { Query } from '@/ui/lists/usePages';

interface Row {
  readonly id: Id;
}

/** People take the same amount month after month, so only another row in a list tells that something has arrived. */
export function createRowWatch(path: string, query?: Query) {
  const inTurn = createQueue();
  let noted: readonly Id[] | undefined;
  const load = async () => (await getRequest<unknown>(path, query, { quiet: true })).data;
  return {
    /** Resolves to whether there is a row that wasn't there the last time. */
    note: () =>
      inTurn(async () => {
        const before = noted;
        noted = readPage<Row>(await load()).items.map(({ id }) => id);
        return Boolean(before) && noted.some(id => !before?.includes(id));
      }),
    /** Undefined if nothing was noted. */
    async hasNew() {
      const before = noted;
      return before && readKnownPage<Row>(await load()).items.some(({ id }) => !before.includes(id));
    },
  };
}
