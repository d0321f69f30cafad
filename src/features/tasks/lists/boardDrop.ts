import type { Id } from '@/state';
import { isSameId } from '@/state/rows';
import type { Task } from '../props';
import type { TaskGroup, TaskGroups } from './groups';

/** Where a card lies: in the column with this id, and after so many of its other cards. */
export interface Place {
  readonly column: Id;
  readonly at: number;
}

export const withoutCard = ({ items }: TaskGroup, { id }: Task) =>
  items.filter(task => !isSameId(task.id, id));

function indexBetween(above?: Task, below?: Task) {
  const [high, low] = [above?.sort_index, below?.sort_index];
  if (high === undefined) return low === undefined ? undefined : low + 1;
  return low === undefined ? high - 1 : (high + low) / 2;
}

/** What a drop changes, as it shows at once, and as the service is told. */
export function toDrop(groups: TaskGroups, task: Task, { column, at }: Place) {
  const group = groups.find(({ id }) => isSameId(id, column));
  if (!group) return undefined;
  const cards = withoutCard(group, task).toSpliced(at, 0, task);
  const position = at === 0 ? 'first' : at >= cards.length - 1 ? 'last' : 'mid';
  const neighbour = cards[position === 'last' ? at - 1 : at + 1];
  const { id, name, color } = group;
  return {
    task,
    part: {
      status_obj: { id, name, color },
      sort_index: indexBetween(cards[at - 1], cards[at + 1]) ?? task.sort_index,
    },
    body: {
      status_id: id,
      task_id: task.id,
      sort_index: at,
      position,
      sort_task_id: neighbour?.id ?? null,
    },
  };
}
