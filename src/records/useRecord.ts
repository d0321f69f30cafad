import type { Path, QueryOf, ReplyOf } from '@/services/rest/endpoints';
import { getRequest, type ReadOptions } from '@/services/rest/restClient';
import { isGone } from '@/services/rest/restError';
import type { Id } from '@/state';
import { isSameId } from '@/state/rows';
import { type KindOf, useStored } from './stored';
import { type EditableLoad, useLoad } from './useLoad';

interface Options<Kept> extends ReadOptions {
  /** What it is. It then follows what any screen tells of it. */
  readonly kind?: KindOf<Kept>;
}

/**
 * One record of the service. Another path or query loads another one, and what was shown before is gone, as is a
 * record that was deleted.
 */
export function useRecord<P extends Path>(
  path: P,
  query?: QueryOf<P>,
  { kind, ...options }: Options<NonNullable<ReplyOf<'GET', P>>> = {},
): EditableLoad<NonNullable<ReplyOf<'GET', P>>> {
  const key = JSON.stringify([path, query]);
  const load = useLoad(async () => {
    const { data } = await getRequest(path, query, { quiet: true, ...options });
    return { key, data };
  }, key);
  useStored(kind, ({ how, id, record }) => {
    if (how !== 'changed') return;
    const shown = load.data?.data as { readonly id?: Id } | undefined;
    if (!record) load.retry();
    else if (isSameId(shown?.id, id)) load.put({ key, data: record as ReplyOf<'GET', P> });
  });
  const isCurrent = load.data?.key === key && !isGone(load.error);
  return {
    ...load,
    // The service may answer with an empty text for what it doesn't have.
    data: isCurrent ? load.data?.data || undefined : undefined,
    put: data => load.put({ key, data }),
    change: edit => load.change(({ data, ...held }) => ({ ...held, data: data && edit(data) })),
  };
}
