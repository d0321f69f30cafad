import { type Group, toGroups } from '@/ui/lists/groups';
import type { Task } from '../props';
import type { TaskGroups } from './groups';

/** The tasks that are due on a day, by day ("YYYY-MM-DD"), the earliest first. Others are left out. */
export function toDays(groups: TaskGroups): readonly Group<Task>[] {
  const dayOf = ({ deadline }: Task) => deadline?.match(/^\d{4}-\d\d-\d\d/)?.[0] ?? '';
  const due = groups.flatMap(({ items }) => items).filter(dayOf);
  const days = toGroups(due, dayOf);
  return [...days].sort((one, other) => (one.key < other.key ? -1 : 1));
}
