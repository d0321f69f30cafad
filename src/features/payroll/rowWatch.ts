import { createQueue } from '@/services/queue';
import { getRequest, readPage } from '@/services/rest/restClient';
import type { Id } from '@/state';
import type { Query } from '@/ui/lists/usePages';

/** People take the same amount month after month, so only another row in a list tells that something has arrived. */
export function createRowWatch(path: string, query?: Query) {
  const inTurn = createQueue();
  let noted: readonly Id[] | undefined;
  async function readIds() {
    const { data } = await getRequest<unknown>(path, query, { quiet: true });
    return readPage<{ readonly id: Id }>(data).items.map(({ id }) => id);
  }
  return {
    /** Resolves to whether there is a row that wasn't there the last time. */
    note: () =>
      inTurn(async () => {
        const before = noted;
        noted = await readIds();
        return Boolean(before) && noted.some(id => !before?.includes(id));
      }),
    /** Undefined if nothing was noted. */
    async hasNew() {
      const before = noted;
      return before && (await readIds()).some(id => !before.includes(id));
    },
  };
}
