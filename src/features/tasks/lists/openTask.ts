import { gotoRoute } from '@/services/navigation';
import type { Task } from '../props';
import type { TaskList } from './useTaskGroups';

/** Opens a task, whose page reports its changes to the list. */
export const openTask = (task: Task, { add, remove, reload }: Pick<TaskList, 'add' | 'remove' | 'reload'>) =>
  gotoRoute('TASK_DETAIL', {
    data: task,
    callBack: remove,
    callBackAddTask: add,
    callBackCopyTask: reload,
  });
