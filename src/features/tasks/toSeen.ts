import { assigneesOf } from './assignees';
import type { Task } from './props';
import { needsDecision } from './StatusBox';
import { toValues } from './taskValues';

/** How far it has come: the next level of a form may wait for the same person. */
export const toProgress = (task: Task) => ({
  needsDecision: needsDecision(task),
  is_done: Number(task.is_done ?? 0),
  level: task.approval_process_history?.current_step,
});

/** What people know of a task about which they decide in a list. */
export const toSeenInList = (task: Task) => ({
  ...toProgress(task),
  title: task.title,
  deadline: task.deadline,
  assigned_user: assigneesOf(task),
});

/** What they have read on its own page. Who else hears of the task is no matter of the decision. */
export function toSeenOnPage(task: Task) {
  const { collaborator_objs, ...values } = toValues(task);
  const { start_date, loop_type, customized_fields, form_info } = task;
  const answers = form_info?.forms?.map(({ id, content, files = [] }) => [id, { content, files }]) ?? [];
  return {
    ...toProgress(task),
    ...values,
    start_date,
    loop_type,
    customized_fields,
    answers: Object.fromEntries(answers),
  };
}
