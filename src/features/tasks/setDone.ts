import { checkIsSeen } from '@/records/checkIsSeen';
import { readFrom } from '@/records/readFrom';
import { tellCreated, tellStored } from '@/records/stored';
import { sendStep } from '@/services/getStarted';
import { behindSpinner } from '@/services/notices/overlays';
import { postRequest } from '@/services/rest/restClient';
import { changeTask, isChanging, preview } from './changes';
import type { Task } from './props';
import { needsDecision } from './StatusBox';

/** How far it has come: the next level of a form may wait for the same person. */
const toSeen = ({ is_done, approval_process_history }: Task) => ({
  is_done: Number(is_done ?? 0),
  level: approval_process_history?.current_step,
});

/** Ticks a task, or decides about it. Resolves to whether the guide has asked for that. */
export async function setDone(task: Task, is_done: Task['is_done']) {
  let isStep = false;
  // A second try would tick the next one of a repeating task, or decide the next level of a form.
  const isRepeatable = !task.loop_type && !task.is_form;
  if (!isRepeatable && isChanging(task, 'is_done')) return isStep;
  async function send() {
    // A colleague may have denied it since, or has done it, and the next one is there already.
    if (task.loop_type || needsDecision(task))
      await checkIsSeen({
        shown: task,
        read: readFrom('task/detail', { task_id: task.id }),
        toValues: toSeen,
      });
    const sent = sendStep('COMPLETE_JOB', mark =>
      postRequest('task/check-done', { task_id: task.id, is_done, ...mark }),
    );
    const outcome = await (task.is_form ? behindSpinner(sent) : sent);
    const { data } = outcome.reply;
    tellStored('task', data);
    if (data?.next_task) tellCreated('task', data.next_task);
    isStep = outcome.isStep;
  }
  // Others may have to approve a form as well, so that only the answer tells how it stands.
  await changeTask(task.id, task.is_form ? {} : { is_done }, send, isRepeatable);
  return isStep;
}

/** What a press on the box of a task does that is simply done or not. */
export const opposite = (task: Task) => !preview(task).is_done;
