import type { Task } from '../props';
import type { TaskList } from './useTaskGroups';

/** How lists see tasks that load in groups: further pages belong to a group, not to the end of the list. */
export const toPages = ({ isLoading, isStale, error, reload }: TaskList, rows: readonly Task[]) => ({
  rows,
  keyOf: ({ id }: Task) => String(id),
  loading: isLoading ? ('first' as const) : undefined,
  // Above rows, the page tells of it: the list's own head would lie below the title of the first group.
  failure: error && !rows.length ? { load: 'first' as const, error } : undefined,
  isStale,
  reload,
  retry: reload,
  more() {},
});
