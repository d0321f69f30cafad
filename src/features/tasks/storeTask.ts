import { type Change, changeRecord } from '@/records/changeRecord';
import { checkIsSeen } from '@/records/checkIsSeen';
import { readFrom } from '@/records/readFrom';
import { tellStored } from '@/records/stored';
import { changeTask } from './changes';
import type { Task } from './props';

/**
 * Stores what others may have changed since it was shown. Until that is settled, the task shows `preview`. Resolves as
 * `changeTask` does.
 */
export const storeTask = <T extends object>(
  task: Task,
  preview: Partial<Task>,
  change: Omit<Change<T, Task>, 'read'>,
) =>
  changeTask(task.id, preview, async () => {
    const read = readFrom('task/detail', { task_id: task.id });
    // A status belongs to its project. In another one, nobody would find the task under it.
    const toValues = ({ bundle_id }: Task) => preview.status_obj && !preview.bundle_obj && bundle_id;
    const { kept } = await changeRecord({
      ...change,
      read: () => checkIsSeen({ shown: task, read, toValues }),
    });
    tellStored('task', kept);
  });
