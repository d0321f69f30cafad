/*
 * Shows the project of a task and its status there as two rows, each guarded by a right of its
 * own. Moving to another project is left to actions.move. A status is chosen here from the
 * project's own list, and then stored by one of two requests, depending on whether the task is a
 * part of another one.
 */
import { Messages as Common } from '@/messages/common';
import { postRequest } from '@/services/rest/restClient';
import { useIntl } from '@/ui/intl';
import { chooseRow } from '@/ui/lists/chooseRow';
import { Section } from '@/ui/Section';
import { ColorName } from '../LabelDots';
import type { TaskChoice } from '../props';
import { titled } from '../titled';
import { FactCard, GuardedFact } from './Guarded';
import { moveTask } from './moveTask';
import type { OpenTask } from './useTask';
import type { TaskActions } from './useTaskActions';

interface Props {
  readonly open: OpenTask;
  readonly actions: TaskActions;
}

/** The project of the task, and how far the task has come there. */
export function ProjectCard({ open: { task, rights, save }, actions }: Props) {
  const { formatMessage } = useIntl();
  const { bundle_obj, bundle_id, status_obj, parent_obj } = task;
  // A task that has only a bundle_id gets no card, since name and colour come from bundle_obj.
  if (!bundle_obj?.id) return null;

  // A part is moved to the project it is already in, so that only its status differs afterwards.
  // Other tasks go through save with a request for the status alone.
  async function chooseStatus() {
    const list = { api: 'task-bundle-status/list' as const, params: { bundle_id } };
    const status = await chooseRow<TaskChoice>(list, status_obj);
    // The return above has already ruled out an absent bundle_obj, but TypeScript doesn't carry
    // that into a hoisted function, so it is checked again for moveTask.
    if (!status || !bundle_obj) return;
    // The service changes the status of a part only by moving it.
    if (parent_obj?.id) await moveTask(task, bundle_obj, status);
    else
      await save({ status_obj: status }, () =>
        postRequest('task/update-status', { task_id: task.id, status_id: status.id }),
      );
  }

  // Undefined without a status_obj; the row then gets null as its child and draws the empty bar.
  const status = status_obj && titled(status_obj.name);
  return (
    <Section title={formatMessage(Common.project)}>
      <FactCard>
        <GuardedFact
          label={formatMessage(Common.project)}
          value={bundle_obj.name}
          isAllowed={rights.mayChange('project')}
          onPress={actions.move}
        >
          <ColorName name={bundle_obj.name} color={bundle_obj.color} />
        </GuardedFact>
        <GuardedFact
          label={formatMessage(Common.state)}
          value={status}
          isAllowed={rights.mayChange('status')}
          onPress={chooseStatus}
        >
          {status ? <ColorName name={status} color={status_obj?.color} /> : null}
        </GuardedFact>
      </FactCard>
    </Section>
  );
}
