import { useStored } from '@/records/stored';
import { getRequest } from '@/services/rest/restClient';
import type { Id } from '@/state';
import type { Task } from '../props';
import { useTaskNews } from '../useTaskNews';
import { isListed } from './groups';
import type { TaskList } from './useTaskGroups';

/** Keeps a list up to date with what the user and others do to its tasks. */
export function useFollowing(list: TaskList, bundle_id?: Id) {
  const has = (id: Id) => isListed(list.groups ?? [], id);

  /** A task shows how many of its parts are done. */
  async function followParts({ parent_obj }: Task) {
    if (!parent_obj || !has(parent_obj.id)) return;
    const query = { task_id: parent_obj.id };
    const reply = await getRequest('task/detail', query, { quiet: true }).catch(() => undefined);
    if (reply?.data) list.put(reply.data);
  }

  /** A change can bring a task here, such as one that the user takes over. */
  const take = (task: Task) => (has(task.id) ? list.put(task) : void list.offer(task, false));

  useStored('task', ({ how, id, record: task }) => {
    if (how === 'removed') return id && list.remove({ id });
    if (!task) return list.reload();
    void followParts(task);
    if (how === 'created') list.add(task);
    else take(task);
  });

  useTaskNews(
    bundle_id,
    // The roles in news are those of whoever has made the change.
    (action, { permission: _, ...task }) => {
      void followParts(task);
      if (action === 'delete') list.remove(task);
      else if (action === 'insert') void list.offer(task, true);
      else take(task);
    },
    list.reload,
  );
}
