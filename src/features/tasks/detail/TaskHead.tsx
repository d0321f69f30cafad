import { IconTaskRepeat } from '@/icons/tasks';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/tasks';
import { sendStep } from '@/services/getStarted';
import { gotoRoute } from '@/services/navigation';
import { postRequest } from '@/services/rest/restClient';
import { Card } from '@/ui/cards/Card';
import { useIntl } from '@/ui/intl';
import { chooseEmployee } from '@/ui/questions';
import { Text } from '@/ui/Text';
import { assigneeOf } from '../assignees';
import type { Task } from '../props';
import { taskColorByDate } from '../taskColorByDate';
import { dueText } from './dueText';
import { Guarded } from './Guarded';
import { AssigneeFact, DueFact, HeadFacts } from './HeadFacts';
import { ParentTask } from './ParentTask';
import { useDueDate } from './useDueDate';
import type { OpenTask } from './useTask';

interface Props {
  readonly open: OpenTask;
  /** Opens the task that this one is a part of. */
  readonly onParent: (parent: Task) => void;
}

/** What is to do, by whom and until when. */
export function TaskHead({ open, onParent }: Props) {
  const { formatMessage } = useIntl();
  const { task, rights, write, change, store } = open;
  const { id, title = '', bundle_id, parent_obj } = task;
  const assignee = assigneeOf(task);
  const chooseDueDate = useDueDate(open);

  const editTitle = () =>
    gotoRoute('MODAL_TEXT_INPUT', {
      value: title,
      location: { y: 0 },
      onChange() {},
      onSave: text => text === title || write({ title: text }),
    });

  async function assign() {
    const list = {
      api: 'task-bundle/list-user' as const,
      params: { bundle_id },
      title: formatMessage(Messages.assignee),
    };
    const chosen = await chooseEmployee(list);
    if (!chosen) return;
    const body = { task_id: id, assigned_id: chosen.id };
    await change({ assigned_user: chosen }, async () => {
      const send = (mark: object) => postRequest('task/assign', { ...body, ...mark });
      store((await sendStep('CREATE_ASSGIN_JOB', send)).reply.data);
    });
  }

  return (
    <Card>
      {parent_obj?.title ? <ParentTask parent={parent_obj} onPress={() => onParent(parent_obj)} /> : null}
      <Guarded
        label={formatMessage(Common.task)}
        value={title}
        isAllowed={rights.mayChange('title')}
        onPress={editTitle}
      >
        <Text role="heading" look="section">
          {title}
        </Text>
      </Guarded>
      <HeadFacts>
        <AssigneeFact
          assignee={assignee}
          isAllowed={!bundle_id || !assignee || rights.mayChange('assignee')}
          onPress={() => bundle_id && assign()}
        />
        <DueFact
          due={dueText(task)}
          color={taskColorByDate({ ...task, deadline: task.deadline ?? undefined })}
          mark={task.loop_type ? <IconTaskRepeat /> : null}
          isAllowed={rights.mayChange('deadline')}
          onPress={chooseDueDate}
        />
      </HeadFacts>
    </Card>
  );
}
