import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/tasks';
import { gotoRoute } from '@/services/navigation';
import { chooseRow } from '@/ui/lists/chooseRow';
import type { TaskForm } from '../props';
import type { OpenTask } from './useTask';

/** Asks for a form of the project, which becomes a part of the task once it is filled in. */
export async function fillForm({ task }: OpenTask) {
  const heading = getIntl().formatMessage(Messages.forms);
  const list = { api: 'task-form/list' as const, params: { bundle_id: task.bundle_id }, heading };
  const forms = await chooseRow<TaskForm>(list);
  if (forms) gotoRoute('TASK_FORM_SUBMIT', { data: task, forms });
}
