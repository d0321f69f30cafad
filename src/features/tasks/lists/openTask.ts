import { gotoRoute } from '@/services/navigation';
import type { Task } from '../props';
import type { TaskList } from './useTaskGroups';

/** Opens a task, whose page reports its changes to the list. */
export const openTask = (
  task: Task,
  { put, add, remove, reload }: Pick<TaskList, 'put' | 'add' | 'remove' | 'reload'>,
) =>
  gotoRoute('TASK_DETAIL', {
    data: task,
    callBack: (changed, isDeleted) => (isDeleted ? remove(changed) : put(changed)),
    callBackAddTask: add,
    callBackCopyTask: reload,
  });
