import { StyleSheet, View } from 'react-native';
import { IconCalendarCheck } from '@/icons/reports';
import { IconTaskRepeat } from '@/icons/tasks';
import { Messages } from '@/messages/tasks';
import { sendStep } from '@/services/getStarted';
import { gotoRoute } from '@/services/navigation';
import { postRequest } from '@/services/rest/restClient';
import { theme } from '@/theme';
import { Avatar } from '@/ui/cards/Avatar';
import { Card } from '@/ui/cards/Card';
import { useIntl } from '@/ui/intl';
import { chooseEmployee } from '@/ui/questions';
import { Text } from '@/ui/Text';
import { taskColorByDate } from '@/ui/taskColorByDate';
import type { Task } from '../props';
import { dueText } from './dueText';
import { Guarded } from './Guarded';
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
  const { id, title = '', assigned_user, bundle_id, parent_obj } = task;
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
      api: 'task-bundle/list-user',
      params: { bundle_id },
      title: formatMessage(Messages.assignee),
    };
    const assignee = await chooseEmployee(list);
    if (!assignee) return;
    const body = { task_id: id, assigned_id: assignee.id };
    await change({ assigned_user: assignee }, async () => {
      const send = (mark: object) => postRequest<Task | undefined>('task/assign', { ...body, ...mark });
      store((await sendStep('CREATE_ASSGIN_JOB', send)).reply.data);
    });
  }

  const due = dueText(task);
  return (
    <Card>
      {parent_obj?.title ? (
        <Guarded
          isAllowed
          label={formatMessage(Messages.sub_task_belong_to)}
          value={parent_obj.title}
          onPress={() => onParent(parent_obj)}
        >
          <Text look="note" color="primary" numberOfLines={1}>
            {`${formatMessage(Messages.sub_task_belong_to)}: ${parent_obj.title}`}
          </Text>
        </Guarded>
      ) : null}
      <Guarded
        label={formatMessage(Messages.task)}
        value={title}
        isAllowed={rights.may('update-task-title')}
        onPress={editTitle}
      >
        <Text role="heading" look="section">
          {title}
        </Text>
      </Guarded>
      <View style={styles.row}>
        <Guarded
          label={formatMessage(Messages.assignee)}
          value={assigned_user?.name}
          isAllowed={!bundle_id || !assigned_user || rights.may('update-task-assignee')}
          onPress={() => bundle_id && assign()}
          style={styles.fact}
        >
          <Avatar size={40} user={assigned_user} />
          <View style={styles.texts}>
            <Text look="note">{formatMessage(Messages.assignee)}</Text>
            <Text color="secondary" numberOfLines={2}>
              {assigned_user?.name}
            </Text>
          </View>
        </Guarded>
        <Guarded
          label={formatMessage(Messages.due_date)}
          value={due}
          isAllowed={rights.may('update-task-deadline')}
          onPress={chooseDueDate}
          style={styles.fact}
        >
          <View style={styles.tile}>
            <IconCalendarCheck width={22} height={22} color={theme.colorPending} />
          </View>
          <View style={styles.texts}>
            <View style={styles.line}>
              <Text look="note">{formatMessage(Messages.due_date)}</Text>
              {task.loop_type ? <IconTaskRepeat /> : null}
            </View>
            <Text bold color={taskColorByDate({ ...task, deadline: task.deadline ?? undefined })}>
              {due}
            </Text>
          </View>
        </Guarded>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  // A date needs its width: on small phones the facts stand below each other.
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.space.card },
  fact: {
    flexGrow: 1,
    flexBasis: 144,
    minHeight: theme.touch,
    flexDirection: 'row',
    gap: theme.space.label,
  },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: theme.space.label },
  tile: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.radius,
    backgroundColor: theme.colorPending20,
  },
});
