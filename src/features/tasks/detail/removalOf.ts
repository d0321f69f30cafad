/*
 * Gathers what useRemoval needs to delete a task: its name, a way to read it afresh, the request
 * and the announcement afterwards.
 */
import { readFrom } from '@/records/readFrom';
import { tellRemoved } from '@/records/stored';
import type { Task } from '../props';
import { type Around, checkAround } from '../setDone';

/** For `useRemoval`. What stands `around` the task is deleted with it. */
export const removalOf = (task: Task, around?: Around) => ({
  name: task.title,
  seen: {
    shown: task,
    // If checkAround rejects, so does read, and the fresh task isn't returned.
    async read() {
      const now = await readFrom('task/detail', { task_id: task.id })();
      if (around) await checkAround(around);
      return now;
    },
    toValues: ({ title, description }: Task) => ({ title, description }),
  },
  path: 'task/delete' as const,
  body: { task_id: task.id },
  onRemoved: () => tellRemoved('task', task.id),
});
