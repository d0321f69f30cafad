import { getRequest, readPage } from '@/services/rest/restClient';
import type { Id } from '@/state';
import type { Query } from '@/ui/lists/usePages';

/** People take the same amount month after month, so only another row in a list tells that something has arrived. */
export function createRowWatch(path: string, query?: Query) {
  let noted: readonly Id[] | undefined;
  async function readIds() {
    const { data } = await getRequest<unknown>(path, query, { quiet: true });
    return readPage<{ readonly id: Id }>(data).items.map(({ id }) => id);
  }
  return {
    async note() {
      noted = await readIds();
    },
    /** Undefined if nothing was noted. */
    async hasNew() {
      const before = noted;
      return before && (await readIds()).some(id => !before.includes(id));
    },
  };
}
