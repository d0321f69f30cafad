import { createValue } from '@/platform/value';

export interface Page<T> {
  readonly rows: readonly T[];
  /** The service says that no page follows. */
  readonly isLast: boolean;
}

type Load = 'first' | 'more';

interface Held<T> {
  readonly rows: readonly T[];
  /** The load under way: the list anew, or the page below it. */
  readonly loading?: Load;
  /** The load that failed, and why. */
  readonly failure?: { readonly load: Load; readonly error: unknown };
  /** The rows answer an earlier question than the one under way. */
  readonly isStale: boolean;
}

/** Loads a list page by page. Rows are told apart by their identity, and those without one by all that they say. */
export function createPager<T>(identityOf: (row: T) => unknown) {
  const keyOf = (row: T) => String(identityOf(row) ?? JSON.stringify(row));
  const held = createValue<Held<T>>({ rows: [], loading: 'first', isStale: false });
  let fetchPage: (page: number) => Promise<Page<T>>;
  let asked: string | undefined;
  let latest = 0;
  let page = 0;
  let hasMore = false;
  /** Rows went, so the service has moved others up from the next page onto the last one that we know. */
  let hasMovedUp = false;

  function unseen(rows: readonly T[], known: readonly T[]) {
    const keys = new Set(known.map(keyOf));
    return rows.filter(row => {
      const key = keyOf(row);
      return !keys.has(key) && keys.add(key);
    });
  }

  async function load(kind: Load): Promise<void> {
    const own = ++latest;
    const isAgain = kind === 'more' && hasMovedUp;
    const wanted = kind === 'first' ? 1 : page + (isAgain ? 0 : 1);
    hasMovedUp = false;
    held.set({ ...held.get(), loading: kind, failure: undefined });
    try {
      const reply = await fetchPage(wanted);
      if (own !== latest) return;
      const known = kind === 'first' ? [] : held.get().rows;
      const added = unseen(reply.rows, known);
      page = wanted;
      hasMore = !reply.isLast && (added.length > 0 || isAgain);
      held.set({ rows: [...known, ...added], isStale: false });
      if (hasMore && !added.length) await load('more');
    } catch (error) {
      if (own !== latest) return;
      hasMovedUp ||= isAgain;
      const { rows, isStale } = held.get();
      held.set({ rows: isStale ? [] : rows, failure: { load: kind, error }, isStale: false });
    }
  }

  return {
    keyOf,
    getHeld: held.get,
    watchHeld: held.watch,

    /** The rows of the last question stay until the new one is answered; an answered one is not asked again. */
    start(question: string, fetch: typeof fetchPage) {
      fetchPage = fetch;
      const { loading, rows } = held.get();
      if (question === asked && !loading) return;
      if (question !== asked) {
        held.set({ rows, isStale: rows.length > 0 });
        hasMore = false;
      }
      asked = question;
      void load('first');
    },
    /** Replies that are still to come find nobody. */
    stop: () => void ++latest,

    reload: () => void load('first'),
    more() {
      const { loading, failure } = held.get();
      // What failed there is tried again only when asked for.
      if (hasMore && !loading && failure?.load !== 'more') void load('more');
    },
    retry() {
      const { failure } = held.get();
      if (failure) void load(failure.load);
    },

    /** A new row comes first, a known one keeps its place. */
    put(row: T) {
      const { rows, ...rest } = held.get();
      const key = keyOf(row);
      const isKnown = rows.some(other => keyOf(other) === key);
      const put = isKnown ? rows.map(other => (keyOf(other) === key ? row : other)) : [row, ...rows];
      held.set({ ...rest, rows: put });
    },
    remove(row: T) {
      const { rows, ...rest } = held.get();
      const key = keyOf(row);
      hasMovedUp = true;
      held.set({ ...rest, rows: rows.filter(other => keyOf(other) !== key) });
    },
  };
}
