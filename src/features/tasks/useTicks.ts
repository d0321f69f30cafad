import { useSelector } from 'react-redux';
import { Messages } from '@/messages/tasks';
import { showBriefMessage } from '@/services/notices';
import { selectors } from '@/state';
import { useIntl } from '@/ui/intl';
import { chooseDecision } from './chooseDecision';
import type { Task } from './props';
import { rightsOf } from './rights';
import { opposite, setDone } from './setDone';

/** Ticks the tasks of a list, or asks how one stands that needs an approval. */
export function useTicks() {
  const { formatMessage } = useIntl();
  const projects = useSelector(selectors.getBundlePermission);

  /** Until the rights are known, the service decides. */
  const mayTick = (task: Task) =>
    !task.bundle_id ||
    !projects ||
    !task.permission ||
    rightsOf(projects[task.bundle_id], task)?.['update-task-done'];

  return async function tick(task: Task) {
    if (!mayTick(task))
      return showBriefMessage(formatMessage(Messages.you_not_have_permission_mark_done_task));
    const is_done = task.is_task_approval ? (await chooseDecision(task))?.id : opposite(task);
    if (is_done !== undefined) await setDone(task, is_done);
  };
}
