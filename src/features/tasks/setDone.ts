import { sendStep } from '@/services/getStarted';
import { behindSpinner } from '@/services/notices/overlays';
import { postRequest } from '@/services/rest/restClient';
import { changeTask, isChanging, preview, tellStored } from './changes';
import type { Task } from './props';

interface Outcome {
  readonly next?: Task | null;
  /** The guide asked for it. */
  readonly isStep: boolean;
}

/** Ticks a task, or decides about it. */
export async function setDone(task: Task, is_done: Task['is_done'], onDone: (outcome: Outcome) => void) {
  // Each tick of a repeating task makes a next one.
  if (task.loop_type && isChanging(task, 'is_done')) return;
  // Others may have to approve a form as well, so that only the answer tells how it stands.
  await changeTask(task.id, task.is_form ? {} : { is_done }, async () => {
    const sent = sendStep('COMPLETE_JOB', mark =>
      postRequest('task/check-done', { task_id: task.id, is_done, ...mark }),
    );
    const { reply, isStep } = await (task.is_form ? behindSpinner(sent) : sent);
    const { next_task: next, ...stored } = reply.data ?? {};
    if (reply.data) tellStored(stored as Task);
    onDone({ next, isStep });
  });
}

/** What a press on the box of a task does that is simply done or not. */
export const opposite = (task: Task) => !preview(task).is_done;
