import { Messages } from '@/messages/tasks';
import { sendStep } from '@/services/getStarted';
import { gotoRoute } from '@/services/navigation';
import { askOnScreen } from '@/services/notices/ask';
import { postRequest } from '@/services/rest/restClient';
import { chooseEmployee, chooseEmployees } from '@/subjects/employees/chooseEmployee';
import { useIntl } from '@/ui/intl';
import { assigneesOf } from '../assignees';
import type { OpenTask } from './useTask';

/** Who does the task. A press asks for somebody else; several people are listed first. */
export function useAssignees({ task, rights, save }: OpenTask) {
  const { formatMessage } = useIntl();
  const { id: task_id, bundle_id } = task;
  const assignees = assigneesOf(task);
  const areSeveral = assignees.length > 1;
  const isAllowed = !bundle_id || !assignees.length || rights.mayChange('assignee');
  const list = {
    api: 'task-bundle/list-user' as const,
    params: { bundle_id },
    title: formatMessage(Messages.assignee),
  };

  async function assign() {
    const chosen = await chooseEmployee(list);
    if (!chosen) return;
    const body = { task_id, assigned_id: chosen.id };
    const send = (mark: object) => postRequest('task/assign', { ...body, ...mark });
    await save({ assigned_user: [chosen] }, async () => (await sendStep('CREATE_ASSGIN_JOB', send)).reply);
  }

  async function showAll() {
    const wantsOthers = await askOnScreen<true>(onAnswer =>
      gotoRoute('MODAL_ANIMATED_LIST', {
        data: assignees,
        onAdd: bundle_id && isAllowed ? () => onAnswer(true) : undefined,
      }),
    );
    const chosen = wantsOthers && (await chooseEmployees(assignees, list));
    if (chosen) await save({ assigned_user: chosen });
  }

  return {
    assignees,
    isAllowed: areSeveral || isAllowed,
    onPress: () => (areSeveral ? showAll() : bundle_id && assign()),
  };
}
