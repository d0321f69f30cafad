import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { type Path, type QueryOf, type ReplyOf, type RowOf, uncheckedPath } from '@/services/rest/endpoints';
import { getRequest, type ReadOptions, readPage } from '@/services/rest/restClient';
import type { Id } from '@/state';
import { isSameId } from '@/state/rows';
import { createPager, type Page } from './pager';
import { useRefresh } from './refresh';
import { type KindOf, useStored } from './stored';

export type { Query } from '@/services/rest/query';

type Reply<P> = NonNullable<ReplyOf<'GET', P>>;

/** What the list of this path consists of. */
export type Row<P> = RowOf<Reply<P>>;

export interface Source<P extends Path, T> extends Pick<ReadOptions, 'host' | 'areListsIndexed'> {
  /** Once it is gone, the rows stay as they are, but for what screens tell of them. */
  readonly path?: P;
  /** A new query restarts the list. A `page` in it, even an undefined one, replaces the page number. */
  readonly query?: QueryOf<P>;
  /** Names the list if its query changes by itself, such as with the day: only another name restarts it then. */
  readonly list?: string;
  /**
   * The whole list comes in one reply; the default if the query has `is_all`. "unless paged": if that reply doesn't
   * say how many pages there are.
   */
  readonly isWhole?: boolean | 'unless paged';
  /** All rows of a list that has no `path`. It follows them. */
  readonly given?: readonly T[];
  /** The rows of an earlier visit, which show until the first page is there. */
  readonly kept?: readonly T[];
  /** Converts the `data` of a reply into rows, if it is neither a list nor `{items}` or needs more work. */
  toRows?(data: Reply<P>): readonly T[] | Promise<readonly T[]>;
  /** Identifies rows that have no `id`. */
  readonly keyOf?: (row: T) => unknown;
  /** What the rows are. The list then follows what any screen tells of them. */
  readonly kind?: KindOf<T>;
  /** Whether a row stays once it was changed. */
  readonly keeps?: (changed: T) => boolean;
}

export type Pages<T> = ReturnType<typeof usePages<Path, T>>;

const idOf = (row: unknown) => (row as { readonly id?: Id }).id;

/** The state of a list that doesn't have to be loaded. */
const settled = { loading: undefined, failure: undefined, more() {} };

async function fetchPage<P extends Path, T>(source: Source<P, T>, page: number): Promise<Page<T>> {
  const { path = '', query, isWhole = Boolean(query?.is_all), toRows, host, areListsIndexed } = source;
  const options = { host, areListsIndexed, quiet: true };
  const { data } = await getRequest(uncheckedPath<Reply<P>>(path), { page, ...query }, options);
  const { items, meta } = readPage(data as readonly T[] | undefined);
  const total = meta?.total_pages;
  return {
    rows: toRows && data ? await toRows(data) : items,
    isLast: isWhole === true || (total ? page >= total : Boolean(isWhole) || undefined),
  };
}

/** Whether everything new belongs to the list, and stands at its top. */
const isComplete = (path = '', query: object = {}) =>
  !path.includes('?') && !Object.entries(query).some(([name, value]) => name !== 'is_all' && value);

/**
 * Loads any list of the service, one page at a time; `more` loads the next one. `put` and `remove` apply
 * changes that were made elsewhere, without another request.
 */
export function usePages<P extends Path, T = Row<P>>(source: Source<P, T>) {
  const { path, query: parameters, given } = source;
  const [{ getState, watchState, start, stop, distinct, ...actions }] = useState(() =>
    createPager<T>(source.keyOf ?? idOf, source.kept),
  );
  const state = useSyncExternalStore(watchState, getState);
  const query = JSON.stringify([path, parameters]);
  const list = JSON.stringify([path, source.list ?? parameters]);
  const begin = useEffectEvent(() => start(query, page => fetchPage(source, page), list));
  useEffect(() => {
    if (path === undefined) return;
    begin();
    return stop;
  }, [path, query, stop]);
  const renew = () => path === undefined || actions.renew();
  useRefresh(renew);

  /** What moves up from the next page is loaded, before anybody misses it. */
  function takeOut(row: T) {
    actions.remove(row);
    if (path === undefined) return;
    if (getState().rows.length) actions.more();
    else actions.reload();
  }
  useStored(source.kind, ({ how, id, record }) => {
    const held = getState().rows.find(row => isSameId(idOf(row), id));
    const row = record as T | undefined;
    if (how === 'created') return row && isComplete(path, parameters) ? actions.put(row) : renew();
    if (how === 'changed' && !row) return renew();
    if (!held) return;
    if (row && source.keeps?.(row) !== false) actions.update(row);
    else takeOut(held);
  });
  const pages = { ...state, ...actions };
  return path === undefined ? { ...pages, ...settled, rows: given ? distinct(given) : state.rows } : pages;
}
