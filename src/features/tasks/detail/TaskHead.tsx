import { IconTaskRepeat } from '@/icons/tasks';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/tasks';
import { tellStored } from '@/records/stored';
import { sendStep } from '@/services/getStarted';
import { gotoRoute } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { postRequest } from '@/services/rest/restClient';
import { chooseEmployee } from '@/subjects/employees/chooseEmployee';
import { Card } from '@/ui/cards/Card';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { assigneeOf } from '../assignees';
import { taskColorByDate } from '../taskColorByDate';
import { titled } from '../titled';
import { dueText } from './dueText';
import { Guarded } from './Guarded';
import { AssigneeFact, DueFact, HeadFacts } from './HeadFacts';
import { ParentTask } from './ParentTask';
import { useDueDate } from './useDueDate';
import type { OpenTask } from './useTask';

/** What is to do, by whom and until when. */
export function TaskHead({ open }: { readonly open: OpenTask }) {
  const { formatMessage } = useIntl();
  const { task, rights, write, change } = open;
  const { id, title = '', bundle_id, parent_obj } = task;
  const assignee = assigneeOf(task);
  const chooseDueDate = useDueDate(open);

  const editTitle = () =>
    gotoRoute('MODAL_TEXT_INPUT', {
      value: title,
      location: { y: 0 },
      onChange() {},
      async onSave(text) {
        if (text.trim()) return text === title || write({ title: text });
        showBriefMessage(formatMessage(Common.please_fill_in));
        return false;
      },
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
      tellStored('task', (await sendStep('CREATE_ASSGIN_JOB', send)).reply.data);
    });
  }

  return (
    <Card>
      {parent_obj?.title ? <ParentTask parent={parent_obj} /> : null}
      <Guarded
        label={formatMessage(Common.task)}
        value={title}
        isAllowed={rights.mayChange('title')}
        onPress={editTitle}
      >
        <Text role="heading" look="section">
          {titled(title)}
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
