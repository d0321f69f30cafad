import { type Group, toGroups } from '@/ui/lists/groups';
import type { Task } from '../props';
import type { TaskGroups } from './groups';

/** The tasks that are due on a day, by day ("YYYY-MM-DD"), the earliest first. Others are left out. */
export function toDays(groups: TaskGroups): readonly Group<Task>[] {
  const due = groups.flatMap(({ items }) => items).filter(({ deadline }) => deadline);
  const days = toGroups(due, ({ deadline }) => String(deadline).slice(0, 10));
  return [...days].sort((one, other) => (one.key < other.key ? -1 : 1));
}
