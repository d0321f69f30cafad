import { useRef } from 'react';
import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/payroll';
import { explainFailure, NotSent } from '@/services/notices/failures';
import { getRequest, isTold, RestError, readPage } from '@/services/rest/restClient';
import type { Id } from '@/state';
import type { Query } from '@/ui/lists/usePages';

/** Where the new record will be listed. */
interface Place {
  readonly path: string;
  readonly query?: Query;
}

async function readIds({ path, query }: Place) {
  const { data } = await getRequest<unknown>(path, query, { quiet: true });
  return readPage<{ readonly id: Id }>(data).items.map(({ id }) => id);
}

const readFirst = (place: Place) =>
  readIds(place).catch(error => {
    throw isTold(error) ? error : new NotSent(explainFailure(error));
  });

/** An answer with an `error_code` is a clear no. All others leave open what the service has done. */
const isRefusal = (error: unknown) => error instanceof RestError && Boolean(error.error_code);

/**
 * For records that must not be created twice. If an answer is lost, their list tells whether the service has created
 * one all the same: at once, and again before the next try. While the list can't be read, nothing is sent.
 */
export function useSingleCreation() {
  /** What was listed before the first try whose outcome is not known, where, and what was sent. */
  const known = useRef<{ readonly key: string; readonly sent: string; readonly ids: readonly Id[] }>(
    undefined,
  );

  /**
   * Resolves to undefined if an earlier try turns out to have succeeded. If `record` has been changed since, the user
   * is told to look at the list first, and the next try sends it.
   */
  return async function create<T>(
    place: Place,
    record: object,
    send: () => Promise<T>,
  ): Promise<T | undefined> {
    const listed = await readFirst(place);
    const key = JSON.stringify(place);
    const sent = JSON.stringify(record);
    const earlier = known.current?.key === key ? known.current : undefined;
    const before = earlier?.ids ?? listed;
    const hasNew = (ids: readonly Id[]) => ids.some(id => !before.includes(id));
    if (hasNew(listed)) {
      known.current = undefined;
      if (earlier?.sent === sent) return;
      throw new NotSent(getIntl().formatMessage(Messages.earlier_entry_found));
    }
    known.current = { key, sent, ids: before };
    try {
      const reply = await send();
      known.current = undefined;
      return reply;
    } catch (error) {
      if (isRefusal(error)) known.current = undefined;
      else if (hasNew(await readIds(place).catch(() => before))) return;
      throw error;
    }
  };
}
