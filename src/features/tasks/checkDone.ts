import { sendStep } from '@/services/getStarted';
import { postRequest } from '@/services/rest/restClient';
import type { Task } from './props';

export interface Done extends Task {
  /** The next occurrence of a repeating task. */
  readonly next_task?: Task | null;
}

export const checkDone = ({ id }: Task, is_done: Task['is_done']) =>
  sendStep('COMPLETE_JOB', mark =>
    postRequest<Done | undefined>('task/check-done', { task_id: id, is_done, ...mark }),
  );

/** What a press on the box of a task does that is simply done or not. */
export const opposite = ({ is_done }: Task) => !is_done;
