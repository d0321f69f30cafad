import { createValue } from '@/platform/value';
import type { Id } from '@/state';
import { isSameId } from '@/state/rows';
import { addPage, hasMore, isListed, nextPage, shorten, type TaskGroup, type TaskGroups } from './groups';

interface GroupSource {
  readonly fetchGroups: () => Promise<TaskGroups>;
  readonly fetchPage: (group: TaskGroup, page: number) => Promise<Pick<TaskGroup, 'items' | 'meta'>>;
}

interface GroupState {
  /** Undefined until the first answer. */
  readonly groups?: TaskGroups;
  readonly isLoading: boolean;
  readonly error?: unknown;
  /** The groups belong to the previous query. */
  readonly isStale: boolean;
  /** The groups whose next page has failed. */
  readonly failed: readonly Id[];
}

type Change = (groups: TaskGroups) => TaskGroups;

/** Loads groups, and each one's further pages. Changes that are made meanwhile aren't lost to an older answer. */
export function createGroupStore() {
  const state = createValue<GroupState>({ isLoading: true, isStale: false, failed: [] });
  const change = (part: Partial<GroupState>) => state.set({ ...state.get(), ...part });
  const paging = new Set<string>();
  let source: GroupSource;
  let query = '';
  let latest = 0;
  let since: Change[] = [];

  /** Loads further pages until the group has this many rows, or one fails. */
  async function fill(first: TaskGroup, length: number, call = latest) {
    let group = first;
    while (call === latest && hasMore(group) && group.items.length < length) {
      const page = await source.fetchPage(group, nextPage(group)).catch(() => undefined);
      if (!page?.items.length) break;
      group = addPage([group], group.id, page)[0] ?? group;
    }
    return group;
  }

  /** Loads as many rows as were there before, so that people find themselves where they had scrolled to. */
  const refill = (loaded: TaskGroups) =>
    Promise.all(
      loaded.map(first => {
        const { groups = [], isStale } = state.get();
        const held = isStale ? undefined : groups.find(({ id }) => isSameId(id, first.id));
        return fill(first, held?.items.length ?? 0);
      }),
    );

  async function load() {
    const call = ++latest;
    since = [];
    paging.clear();
    change({ isLoading: true });
    try {
      const loaded = await refill(await source.fetchGroups());
      if (call !== latest) return;
      const groups = since.reduce<TaskGroups>((held, next) => next(held), loaded);
      state.set({ groups, isLoading: false, isStale: false, failed: [] });
    } catch (error) {
      if (call !== latest) return;
      const { groups, isStale } = state.get();
      change({ groups: isStale ? undefined : groups, isLoading: false, isStale: false, error });
    }
  }

  const find = ({ id }: TaskGroup) => state.get().groups?.find(held => isSameId(held.id, id));

  /** Shows the next page of a group or, together, all that are left: each change draws the whole list again. */
  async function more(group: TaskGroup, isWhole = false) {
    const key = String(group.id);
    if (!hasMore(group) || paging.has(key) || state.get().isStale) return;
    paging.add(key);
    const call = latest;
    const failed = state.get().failed.filter(id => !isSameId(id, group.id));
    change({ failed });
    const before = find(group)?.items ?? [];
    try {
      const next = await source.fetchPage(group, nextPage(group));
      const page = isWhole ? await fill({ ...group, ...next, lacksSome: false }, Infinity, call) : next;
      const now = find(group);
      if (call === latest && now && before.some(({ id }) => !isListed([now], id))) {
        // Others have moved up for those that have left meanwhile, and this page may lack them.
        paging.delete(key);
        return more(now, isWhole);
      }
      if (call === latest) apply(groups => addPage(groups, group.id, page));
    } catch {
      if (call === latest) change({ failed: [...failed, group.id] });
    }
    if (call === latest) paging.delete(key);
  }

  function apply(next: Change) {
    since.push(next);
    const groups = next(state.get().groups ?? []);
    if (state.get().groups) change({ groups });
    // Below a group without rows, nobody can scroll to its next page.
    for (const group of groups) if (!group.items.length) void more(group);
  }

  return {
    get: state.get,
    watch: state.watch,
    /** Keeps what is shown until the new query is answered. */
    start(key: string, next: GroupSource) {
      query = key;
      source = next;
      change({ isStale: state.get().groups !== undefined });
      void load();
    },
    isCurrent: (key: string) => key === query,
    stop: () => void ++latest,
    reload() {
      void load();
    },
    more,
    /** For who has loaded whole groups and no longer needs them: each reload would load all of that again. */
    shorten() {
      ++latest;
      paging.clear();
      apply(shorten);
      if (state.get().isLoading) void load();
    },
    apply,
  };
}
