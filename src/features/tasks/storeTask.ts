import { type Change, changeRecord } from '@/records/changeRecord';
import { readFrom } from '@/records/readFrom';
import { tellStored } from '@/records/stored';
import type { Id } from '@/state';
import { changeTask } from './changes';
import type { Task } from './props';

/**
 * Stores what others may have changed since it was shown. Until that is settled, the task shows `preview`. Resolves as
 * `changeTask` does.
 */
export const storeTask = <T extends object>(
  id: Id,
  preview: Partial<Task>,
  change: Omit<Change<T, Task>, 'read'>,
) =>
  changeTask(id, preview, async () => {
    const { kept } = await changeRecord({ ...change, read: readFrom('task/detail', { task_id: id }) });
    tellStored('task', kept);
  });
