import { createValue } from '@/platform/value';

export interface Page<T> {
  readonly rows: readonly T[];
  /** Whether there are no more pages; undefined if the service doesn't say. */
  readonly isLast?: boolean;
}

type Load = 'first' | 'more';

interface PagerState<T> {
  readonly rows: readonly T[];
  /** What is loading: the list from the start, or its next page. */
  readonly loading?: Load;
  /** What failed to load, and why. */
  readonly failure?: { readonly load: Load; readonly error: unknown };
  /** The rows belong to the previous query, because the new one is still loading. */
  readonly isStale: boolean;
}

/** A whole list may have hundreds of pages. */
const AT_ONCE = 5;

/**
 * Loads a list page by page. Rows without an identity are compared by all their fields. `kept` rows are those of
 * an earlier visit, which show until the first page is there.
 */
export function createPager<T>(identityOf: (row: T) => unknown, kept: readonly T[] = []) {
  const keyOf = (row: T) => String(identityOf(row) ?? JSON.stringify(row));
  const state = createValue<PagerState<T>>({ rows: kept, loading: 'first', isStale: false });
  let fetchPage: (page: number) => Promise<Page<T>>;
  let currentQuery: string | undefined;
  let currentList: string | undefined;
  let latest = 0;
  let page = 0;
  let hasMore = false;
  /** What the last reply held. */
  let latestKeys = '';
  /** Rows were removed, so the service has moved others up, from the next page to the last loaded one. */
  let hasMovedUp = false;
  /** Rows were added, changed or removed, and what is loading may have been read before. */
  let isOutdated = false;
  /** Why the list couldn't be loaded again. Until it is, it says so, also while people scroll on. */
  let unread: PagerState<T>['failure'];

  function unseen(rows: readonly T[], known: readonly T[]) {
    const keys = new Set(known.map(keyOf));
    return rows.filter(row => {
      const key = keyOf(row);
      return !keys.has(key) && keys.add(key);
    });
  }

  /** Some at a time, to the end of the list at most. Resolves to nothing once they aren't wanted any more. */
  async function fetchPages(first: number, count: number, isWanted = () => true) {
    const pages: Page<T>[] = [];
    const isOver = ({ rows, isLast = !rows.length }: Page<T>) => isLast;
    while (pages.length < count && !pages.some(isOver)) {
      const next = Array.from({ length: Math.min(AT_ONCE, count - pages.length) }, (_, at) =>
        fetchPage(first + pages.length + at),
      );
      pages.push(...(await Promise.all(next)));
      if (!isWanted()) return;
    }
    return pages;
  }

  /** Loads so many pages. Returns whether the list has them: a later load or a failure stands in the way. */
  async function load(kind: Load, count = 1): Promise<boolean> {
    const call = ++latest;
    const isAgain = kind === 'more' && hasMovedUp;
    const wanted = kind === 'first' ? 1 : page + (isAgain ? 0 : 1);
    isOutdated = false;
    state.set({ ...state.get(), loading: kind, failure: unread });
    try {
      const replies = await fetchPages(wanted, count, () => call === latest);
      if (!replies) return false;
      if (isOutdated) return load(kind, count);
      const known = kind === 'first' ? [] : state.get().rows;
      const added = unseen(
        replies.flatMap(({ rows }) => rows),
        known,
      );
      page = wanted + replies.length - 1;
      hasMovedUp = false;
      if (kind === 'first') unread = undefined;
      const keys = replies.map(({ rows }) => rows.map(keyOf).join());
      const before = keys.at(-2) ?? (kind === 'more' && !isAgain ? latestKeys : undefined);
      latestKeys = keys.at(-1) ?? '';
      // Rows that were added at the top move known ones to the next pages. A list without pages comes whole each time.
      hasMore = !(replies.at(-1)?.isLast ?? (!latestKeys || latestKeys === before));
      state.set({ rows: [...known, ...added], failure: unread, isStale: false });
      return hasMore && !added.length ? load('more', count) : true;
    } catch (error) {
      if (call !== latest) return false;
      const { rows, isStale } = state.get();
      const failure = { load: kind, error };
      if (kind === 'first') unread = failure;
      state.set({ rows: isStale ? [] : rows, failure, isStale: false });
      return false;
    }
  }

  /** Loads again what is shown, however much that is, so that people find themselves where they had scrolled to. */
  const renew = () => void load('first', Math.max(1, page));

  return {
    keyOf,
    /** Each row once, also if the list holds it twice. */
    distinct: (rows: readonly T[]) => unseen(rows, []),
    getState: state.get,
    watchState: state.watch,

    /**
     * Keeps the previous rows until the new query is answered. An answered query isn't sent again. Another query for the
     * same `list` leaves people where they had scrolled to.
     */
    start(query: string, fetch: typeof fetchPage, list = query) {
      fetchPage = fetch;
      const { loading, rows } = state.get();
      if (query === currentQuery && list === currentList && !loading) return;
      if (list !== currentList) {
        state.set({ rows, isStale: currentList !== undefined && rows.length > 0 });
        hasMore = false;
        page = 0;
        unread = undefined;
      }
      [currentQuery, currentList] = [query, list];
      renew();
    },
    /** Ignores replies that are still on their way. */
    stop: () => void ++latest,

    reload(): void {
      void load('first');
    },
    renew,
    more() {
      const { loading, failure } = state.get();
      // A page that failed is only tried again when the user asks for it.
      if (hasMore && !loading && failure?.load !== 'more') void load('more');
    },
    /** Loads what is left, and returns the whole list; undefined if it couldn't be loaded. */
    async all() {
      // Until its first page is there, the rows may be those of another query.
      if ((unread || state.get().loading === 'first') && !(await load('first'))) return;
      while (hasMore) if (!(await load('more', AT_ONCE))) return;
      return state.get().rows;
    },
    /** Reads again what is loaded already, however much that is. What is shown stays as it is. */
    again: async () => ((await fetchPages(1, page)) ?? []).flatMap(({ rows }) => rows),
    retry() {
      if (unread) renew();
      else if (state.get().failure) void load('more');
    },

    /** Replaces a row in its place, if the list still has it. */
    update(row: T) {
      isOutdated = true;
      const key = keyOf(row);
      const { rows, ...rest } = state.get();
      state.set({ ...rest, rows: rows.map(other => (keyOf(other) === key ? row : other)) });
    },
    /** Replaces a known row in its place, and adds a new one at the top. */
    put(row: T) {
      isOutdated = true;
      const { rows, ...rest } = state.get();
      const key = keyOf(row);
      const isKnown = rows.some(other => keyOf(other) === key);
      const put = isKnown ? rows.map(other => (keyOf(other) === key ? row : other)) : [row, ...rows];
      state.set({ ...rest, rows: put });
    },
    remove(row: T) {
      const { rows, ...rest } = state.get();
      const key = keyOf(row);
      hasMovedUp = true;
      isOutdated = true;
      state.set({ ...rest, rows: rows.filter(other => keyOf(other) !== key) });
    },
  };
}
