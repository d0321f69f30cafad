import { useSelector } from 'react-redux';
import { Messages } from '@/messages/tasks';
import { showBriefMessage } from '@/services/notices';
import { selectors } from '@/state';
import { useIntl } from '@/ui/intl';
import { checkDone, opposite } from './checkDone';
import { chooseDecision } from './chooseDecision';
import type { Task } from './props';
import { rightsOf } from './rights';
import { useChanges } from './useChanges';

interface Tasks {
  readonly put: (task: Task) => void;
  readonly add: (task: Task) => void;
}

/** Ticks the tasks of a list, or asks how one stands that needs an approval. */
export function useTicks({ put, add }: Tasks) {
  const { formatMessage } = useIntl();
  const projects = useSelector(selectors.getBundlePermission);
  const { preview, change } = useChanges();

  /** Until the rights are known, the service decides. */
  const mayTick = (task: Task) =>
    !task.bundle_id || !projects || rightsOf(projects[task.bundle_id], task)?.['update-task-done'];

  async function tick(task: Task) {
    if (!mayTick(task))
      return showBriefMessage(formatMessage(Messages.you_not_have_permission_mark_done_task));
    const is_done = task.is_task_approval ? (await chooseDecision(task))?.id : opposite(task);
    if (is_done === undefined) return;
    await change(task.id, { is_done }, async () => {
      const { data } = (await checkDone(task, is_done)).reply;
      if (!data) return;
      const { next_task, ...changed } = data;
      put(changed);
      if (next_task) add(next_task);
    });
  }
  return { preview, tick };
}
