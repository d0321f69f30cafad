import type { Task } from '../props';
import { toDrop } from './boardDrop';
import { putTask, type TaskGroups } from './groups';

const task = (id: number, status: number, sort_index: number): Task => ({
  id,
  bundle_id: 7,
  status_obj: { id: status },
  sort_index,
});
const lifted = task(1, 1, 30);
const groups: TaskGroups = [
  { id: 1, items: [lifted, task(2, 1, 20), task(3, 1, 10)] },
  { id: 2, items: [task(4, 2, 5), task(5, 2, 4)] },
  { id: 3, items: [] },
];

test.each([
  ['at the top', { column: 2, at: 0 }, [1, 4, 5], ['first', 4]],
  ['between two others', { column: 2, at: 1 }, [4, 1, 5], ['mid', 5]],
  ['at the end', { column: 2, at: 2 }, [4, 5, 1], ['last', 5]],
  ['in an empty column', { column: 3, at: 0 }, [1], ['first', null]],
  ['further down in its own column', { column: 1, at: 1 }, [2, 1, 3], ['mid', 3]],
])(
  'a card that is dropped %s shows there, and the service learns its neighbour',
  (_, place, ids, [position, beside]) => {
    const drop = toDrop(groups, lifted, place);
    expect(drop?.body).toEqual({
      task_id: 1,
      status_id: place.column,
      sort_index: place.at,
      position,
      sort_task_id: beside,
    });
    const after = putTask(groups, { ...lifted, ...drop?.part }, true);
    expect(after.find(({ id }) => id === place.column)?.items.map(({ id }) => id)).toEqual(ids);
  },
);
