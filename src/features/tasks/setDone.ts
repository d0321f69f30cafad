import { checkIsSeen } from '@/records/checkIsSeen';
import { readFrom } from '@/records/readFrom';
import { refresh } from '@/records/refresh';
import { tellCreated, tellStored } from '@/records/stored';
import type { Pages } from '@/records/usePages';
import type { StoredFile } from '@/services/files/attachment';
import { sendStep } from '@/services/getStarted';
import { behindSpinner } from '@/services/notices/overlays';
import { postRequest } from '@/services/rest/restClient';
import { unlessArrived } from '@/services/rest/unlessArrived';
import { checkComments } from '@/subjects/comments/checkComments';
import type { Comment } from '@/subjects/comments/comment';
import { changeTask, isChanging, preview } from './changes';
import type { Task } from './props';
import { needsDecision } from './StatusBox';
import { toProgress, toSeenInList, toSeenOnPage } from './toSeen';

/** What else people read on the page of a task before they decide. */
export interface Around {
  readonly activities: Pages<Comment>;
  readonly files: Pages<StoredFile>;
}

/** Nobody decides about a task or deletes it without what others have just written or attached. */
export const checkAround = ({ activities, files }: Around) =>
  Promise.all([
    checkIsSeen({ shown: files.rows, read: files.again, toValues: rows => rows }),
    checkComments(activities),
  ]);

/** A colleague may have denied it since, or changed what it is about. */
async function checkDecision(task: Task, read: () => Promise<Task | undefined>, around?: Around) {
  if (!around) return checkIsSeen({ shown: task, read, toValues: toSeenInList });
  await Promise.all([checkIsSeen({ shown: task, read, toValues: toSeenOnPage }), checkAround(around)]);
}

/**
 * Ticks a task, or decides about it: on its own page, not without what stands `around` it. Resolves to whether the guide
 * has asked for that.
 */
export async function setDone(task: Task, is_done: Task['is_done'], around?: Around) {
  const { id: task_id, loop_type, is_form } = task;
  const read = readFrom('task/detail', { task_id });
  let isStep = false;
  // A second try would tick the next one of a repeating task, or decide the next level of a form.
  const isRepeatable = !loop_type && !is_form;
  if (!isRepeatable && isChanging(task, 'is_done')) return isStep;

  async function hasArrived() {
    const now = await read();
    // Others may have to approve a form as well, so that it doesn't tell.
    if (!now || is_form || Number(now.is_done ?? 0) !== Number(is_done)) return false;
    tellStored('task', now);
    // The next one is new.
    if (loop_type) refresh();
    return true;
  }
  async function send() {
    if (needsDecision(task)) await checkDecision(task, read, around);
    // A colleague may have made it an approval or, if it repeats, have done it: the next one is there already.
    else await checkIsSeen({ shown: task, read, toValues: loop_type ? toProgress : needsDecision });
    const sent = sendStep('COMPLETE_JOB', mark =>
      postRequest('task/check-done', { task_id, is_done, ...mark }),
    );
    const outcome = await unlessArrived(sent, hasArrived);
    if (!outcome) return;
    const { data } = outcome.reply;
    tellStored('task', data);
    if (data?.next_task) tellCreated('task', data.next_task);
    isStep = outcome.isStep;
  }
  if (is_form) await changeTask(task_id, {}, () => behindSpinner(send()), isRepeatable);
  else await changeTask(task_id, { is_done }, send, isRepeatable);
  return isStep;
}

/** What a press on the box of a task does that is simply done or not. */
export const opposite = (task: Task) => !preview(task).is_done;
