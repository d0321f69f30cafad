import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { EnvironmentConfig } from '@/services/environment';
import { getParamsFromObj, getRequest, type PagedList } from '@/services/restClient';
import type { Id } from '@/state';
import { createPager, type Page } from './pager';

export type Query = NonNullable<Parameters<typeof getRequest>[1]>;

export interface Source<T> {
  /** Below the REST base URL; it may carry a query of its own. */
  readonly path?: string;
  /** Another one starts the list anew. What it says of `page` holds. */
  readonly query?: Query;
  /** One reply brings the whole list, as it does wherever `is_all` is asked for. */
  readonly isWhole?: boolean;
  /** The first page, where it is known already; without a path there is no other. */
  readonly given?: readonly T[];
  /** Makes the rows of a reply's `data` that is neither a list nor `{items}`, or that needs work. */
  toRows?(data: unknown): readonly T[] | Promise<readonly T[]>;
  /** What tells rows apart, where that is not their `id`. */
  readonly keyOf?: (row: T) => unknown;
}

export type Pages<T> = ReturnType<typeof usePages<T>>;

const idOf = (row: unknown) => (row as { readonly id?: Id }).id;

async function fetchPage<T>(source: Source<T>, page: number): Promise<Page<T>> {
  const { path, query, isWhole = Boolean(query?.is_all), given, toRows } = source;
  if (given && page === 1) return { rows: given, isLast: isWhole || !path };
  const url = `${EnvironmentConfig.API_RAZIDAR_URL}${path}`;
  const asked = { page, ...query };
  const { data } = await (path?.includes('?')
    ? getRequest<unknown>(url + getParamsFromObj(asked), undefined, true)
    : getRequest<unknown>(url, asked, true));
  const { items = [], meta }: Partial<PagedList<T>> = Array.isArray(data) ? { items: data } : (data ?? {});
  return {
    rows: toRows && data ? await toRows(data) : items,
    isLast: isWhole || (meta ? page >= meta.total_pages : false),
  };
}

/**
 * The one way to load a list: a page at a time, the next one with `more`.
 * `put` and `remove` follow what was changed elsewhere, without a call.
 */
export function usePages<T>(source: Source<T>) {
  const [{ getHeld, watchHeld, start, stop, ...does }] = useState(() => createPager<T>(source.keyOf ?? idOf));
  const held = useSyncExternalStore(watchHeld, getHeld);
  const question = JSON.stringify([source.path, source.query]);
  const begin = useEffectEvent(() => start(question, page => fetchPage(source, page)));
  useEffect(() => {
    begin();
    return stop;
  }, [question, stop]);
  return { ...held, ...does };
}
