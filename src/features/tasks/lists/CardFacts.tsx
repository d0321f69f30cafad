import type { FunctionComponent } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAttach } from '@/icons/comments';
import type { DrawingProps } from '@/icons/drawing';
import { IconCommentCount, IconSubTask } from '@/icons/tasks';
import { Messages } from '@/messages/tasks';
import { theme } from '@/theme';
import { Avatar } from '@/ui/cards/Avatar';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { assigneeOf } from '../assignees';
import type { Task } from '../props';
import { DueDay } from '../TaskRow';

interface CountProps {
  readonly label: string;
  readonly value: string | number;
  readonly Icon: FunctionComponent<DrawingProps>;
}

const Count = ({ label, value, Icon }: CountProps) => (
  <View accessible aria-label={label} style={styles.count}>
    <Icon width={12} height={12} color={theme.colorNeutral60} />
    <Text look="caption">{value}</Text>
  </View>
);

/** Who does the task until when, and what there is in it. */
export function CardFacts({ task }: { readonly task: Task }) {
  const { formatMessage } = useIntl();
  const assignee = assigneeOf(task);
  const { sub_task_count: count = 0, sub_task_done: done = 0 } = task;
  const { comment_count: comments = 0, file_count: files = 0 } = task;
  if (!assignee && !task.deadline && !count && !comments && !files) return null;
  return (
    <View style={styles.facts}>
      {assignee && <Avatar user={assignee} size={28} />}
      <DueDay task={task} />
      <View style={styles.counts}>
        {count > 0 && (
          <Count
            label={formatMessage(Messages.sub_tasks_done, { done, count })}
            value={`${done}/${count}`}
            Icon={IconSubTask}
          />
        )}
        {comments > 0 && (
          <Count
            label={formatMessage(Messages.comment_count, { count: comments })}
            value={comments}
            Icon={IconCommentCount}
          />
        )}
        {files > 0 && (
          <Count
            label={formatMessage(Messages.file_count, { count: files })}
            value={files}
            Icon={IconAttach}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: theme.space.label },
  counts: { flexDirection: 'row', gap: theme.space.label, marginLeft: 'auto' },
  count: { flexDirection: 'row', alignItems: 'center', gap: theme.space.tight },
});
