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

type FetchPage<T> = (page: number) => Promise<Page<T>>;

const AHEAD = 4;

/** Asks for the next pages before they are needed: a whole list may have hundreds. */
function readAhead<T>(fetchPage: FetchPage<T>): FetchPage<T> {
  const asked = new Map<number, Promise<Page<T>>>();
  function ask(page: number) {
    const reply = asked.get(page) ?? fetchPage(page);
    asked.set(page, reply);
    return reply;
  }
  return page => {
    const reply = ask(page);
    // Whoever needs them hears of a failure.
    for (let ahead = 1; ahead <= AHEAD; ahead++) ask(page + ahead).catch(() => {});
    return reply;
  };
}

/**
 * Loads a list page by page. Rows without an identity are compared by all their fields. `kept` rows are those of
 * an earlier visit, which show until the first page is there.
 */
export function createPager<T>(identityOf: (row: T) => unknown, kept: readonly T[] = []) {
  const keyOf = (row: T) => String(identityOf(row) ?? JSON.stringify(row));
  const state = createValue<PagerState<T>>({ rows: kept, loading: 'first', isStale: false });
  let fetchPage: FetchPage<T>;
  let currentQuery: string | undefined;
  let latest = 0;
  let page = 0;
  let hasMore = false;
  /** What the last reply held. */
  let latestKeys = '';
  /** Rows were removed, so the service has moved others up, from the next page to the last loaded one. */
  let hasMovedUp = false;

  function unseen(rows: readonly T[], known: readonly T[]) {
    const keys = new Set(known.map(keyOf));
    return rows.filter(row => {
      const key = keyOf(row);
      return !keys.has(key) && keys.add(key);
    });
  }

  /** Returns whether the list has what came: a later load or a failure stands in the way. */
  async function load(kind: Load, fetch = fetchPage): Promise<boolean> {
    const call = ++latest;
    const isAgain = kind === 'more' && hasMovedUp;
    const wanted = kind === 'first' ? 1 : page + (isAgain ? 0 : 1);
    hasMovedUp = false;
    state.set({ ...state.get(), loading: kind, failure: undefined });
    try {
      const reply = await (isAgain ? fetchPage : fetch)(wanted);
      if (call !== latest) return false;
      // It may lack a row that has moved up meanwhile, or still hold the removed one.
      if (hasMovedUp) return load(kind);
      const known = kind === 'first' ? [] : state.get().rows;
      const added = unseen(reply.rows, known);
      page = wanted;
      const keys = reply.rows.map(keyOf).join();
      // Rows that were added at the top move known ones to the next pages. A list without pages comes whole each time.
      const isSame = kind === 'more' && !isAgain && keys === latestKeys;
      hasMore = !(reply.isLast ?? (!keys || isSame));
      latestKeys = keys;
      state.set({ rows: [...known, ...added], isStale: false });
      return hasMore && !added.length ? load('more', fetch) : true;
    } catch (error) {
      if (call !== latest) return false;
      hasMovedUp ||= isAgain;
      const { rows, isStale } = state.get();
      state.set({ rows: isStale ? [] : rows, failure: { load: kind, error }, isStale: false });
      return false;
    }
  }

  return {
    keyOf,
    /** Each row once, also if the list holds it twice. */
    distinct: (rows: readonly T[]) => unseen(rows, []),
    getState: state.get,
    watchState: state.watch,

    /** Keeps the previous rows until the new query is answered. An answered query isn't sent again. */
    start(query: string, fetch: typeof fetchPage) {
      fetchPage = fetch;
      const { loading, rows } = state.get();
      if (query === currentQuery && !loading) return;
      if (query !== currentQuery) {
        state.set({ rows, isStale: currentQuery !== undefined && rows.length > 0 });
        hasMore = false;
      }
      currentQuery = query;
      void load('first');
    },
    /** Ignores replies that are still on their way. */
    stop: () => void ++latest,

    reload(): void {
      void load('first');
    },
    /** Adds what is new at the top. What people have scrolled to stays. */
    async renew() {
      const query = currentQuery;
      const isWhole = () => {
        const { loading, failure, isStale } = state.get();
        return page > 1 && !(hasMovedUp || loading === 'first' || failure || isStale);
      };
      const first = isWhole() ? await fetchPage(1).catch(() => undefined) : undefined;
      if (query !== currentQuery) return;
      const { rows, ...rest } = state.get();
      const keys = new Set(first?.rows.map(keyOf));
      const end = rows.findLastIndex(row => keys.has(keyOf(row))) + 1;
      // So much may be new that it doesn't reach what was there.
      if (!first || !end || !isWhole()) return void load('first');
      state.set({ ...rest, rows: [...unseen(first.rows, []), ...rows.slice(end)] });
    },
    more() {
      const { loading, failure } = state.get();
      // A page that failed is only tried again when the user asks for it.
      if (hasMore && !loading && failure?.load !== 'more') void load('more');
    },
    /** Loads what is left, and returns the whole list; undefined if it couldn't be loaded. */
    async all() {
      const { loading, failure } = state.get();
      // Until its first page is there, the rows may be those of another query.
      if ((loading ?? failure?.load) === 'first' && !(await load('first'))) return;
      const fetch = readAhead(fetchPage);
      while (hasMore) if (!(await load('more', fetch))) return;
      return state.get().rows;
    },
    retry() {
      const { failure } = state.get();
      if (failure) void load(failure.load);
    },

    /** Replaces a row in its place, if the list still has it. */
    update(row: T) {
      const key = keyOf(row);
      const { rows, ...rest } = state.get();
      state.set({ ...rest, rows: rows.map(other => (keyOf(other) === key ? row : other)) });
    },
    /** Replaces a known row in its place, and adds a new one at the top. */
    put(row: T) {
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
      state.set({ ...rest, rows: rows.filter(other => keyOf(other) !== key) });
    },
  };
}
