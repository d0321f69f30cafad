import { readFrom } from '@/records/readFrom';
import { tellRemoved } from '@/records/stored';
import type { Task } from '../props';

/** For `useRemoval`. */
export const removalOf = (task: Task) => ({
  name: task.title,
  seen: {
    shown: task,
    read: readFrom('task/detail', { task_id: task.id }),
    toValues: ({ title, description }: Task) => ({ title, description }),
  },
  path: 'task/delete' as const,
  body: { task_id: task.id },
  onRemoved: () => tellRemoved('task', task.id),
});
