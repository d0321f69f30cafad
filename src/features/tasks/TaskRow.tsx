import { StyleSheet, View } from 'react-native';
import { IconSubTask } from '@/icons/tasks';
import { Messages } from '@/messages/tasks';
import { taskHumanDate } from '@/services/dates/dayLabels';
import type { TaskLabel } from '@/state';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { Avatar } from '@/ui/cards/Avatar';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { useTicking } from '@/ui/useTicking';
import { useToday } from '@/ui/useToday';
import { assigneeOf } from './assignees';
import { LabelDots } from './LabelDots';
import type { Task, TaskChoice } from './props';
import { StatusBox } from './StatusBox';
import { taskColorByDate } from './taskColorByDate';
import { titled } from './titled';

interface Props {
  readonly task: Task;
  readonly labels: readonly TaskLabel[];
  /** Strikes the title out once somebody has done the task or decided about it. */
  readonly isStruckOut?: boolean;
  /** Shows the colour of its priority at the end. */
  readonly showsPriority?: boolean;
  readonly onTick: () => void;
  readonly onPress: () => void;
}

/** When the task is due, in the colour of its urgency. */
export function DueDay({ task }: { readonly task: Task }) {
  const today = useToday();
  const color = useTicking(() => taskColorByDate(task));
  if (!task.deadline) return null;
  return (
    <Text look="note" bold color={color}>
      {taskHumanDate(task, true, today)}
    </Text>
  );
}

const SubTaskCount = ({ count }: { readonly count: number }) => {
  const { formatMessage } = useIntl();
  return (
    <View accessible aria-label={formatMessage(Messages.sub_task_count, { count })} style={styles.count}>
      <Text look="caption">{count}</Text>
      <IconSubTask width={12} height={12} />
    </View>
  );
};

/** Takes the same room for tasks without a priority, so that all rows are in line. */
const PriorityMark = ({ name, color }: Partial<TaskChoice>) => (
  <View accessible={Boolean(name)} aria-label={name} style={[styles.priority, { backgroundColor: color }]} />
);

/** A task in a list, with the box that ticks it. */
export const TaskRow = ({ task, labels, isStruckOut, showsPriority, onTick, onPress }: Props) => (
  <View style={styles.row}>
    <StatusBox task={task} onPress={onTick} />
    <Pressable onPress={onPress} style={styles.main}>
      <View style={styles.texts}>
        <View style={styles.line}>
          {task.sub_task_count ? <SubTaskCount count={task.sub_task_count} /> : null}
          <Text
            color="secondary"
            numberOfLines={2}
            style={[styles.title, isStruckOut && Boolean(task.is_done) && styles.struckOut]}
          >
            {titled(task.title)}
            {task.parent_obj ? <Text color="neutral60">{`  ‹ ${task.parent_obj.title ?? ''}`}</Text> : null}
          </Text>
        </View>
        <LabelDots labels={labels} />
      </View>
      <DueDay task={task} />
      {assigneeOf(task) && <Avatar user={assigneeOf(task)} size={28} />}
      {showsPriority && <PriorityMark {...task.priority_obj} />}
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: theme.space.tight },
  main: {
    flex: 1,
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.card,
    paddingVertical: theme.space.label,
    paddingRight: theme.space.page,
    borderBottomWidth: 1,
    borderColor: theme.colorNeutral10,
  },
  texts: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: theme.space.label },
  title: { flexShrink: 1 },
  struckOut: { textDecorationLine: 'line-through' },
  priority: { width: 16, height: 16, borderRadius: 3 },
  count: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.tight,
    paddingHorizontal: theme.space.label,
    paddingVertical: 2,
    borderRadius: theme.radiusSmall,
    backgroundColor: theme.colorNeutral10,
  },
});
