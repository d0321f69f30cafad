import { StyleSheet } from 'react-native';
import { IconCheckboxChecked, IconCheckboxUnchecked } from '@/icons/checkboxes';
import { IconTaskDenied, IconTaskPending, IconTaskRequestChanges } from '@/icons/tasks';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/tasks';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';
import type { Task } from './props';

/** Somebody decides about the task; it isn't simply ticked. */
export const needsDecision = ({ is_task_approval, is_form }: Task) => Boolean(is_task_approval || is_form);

const done = { label: Messages.done, Icon: IconCheckboxChecked, color: theme.colorActive };
const open = { label: Messages.open_task, Icon: IconCheckboxUnchecked, color: theme.colorSecondaryLight };
const decisions = new Map([
  [0, { label: Common.pending, Icon: IconTaskPending, color: undefined }],
  [1, { ...done, label: Common.approved }],
  [2, { label: Messages.request_changes, Icon: IconTaskRequestChanges, color: undefined }],
  [-1, { label: Common.denied, Icon: IconTaskDenied, color: undefined }],
]);

export function lookOf(task: Task) {
  const decision = needsDecision(task) && decisions.get(Number(task.is_done ?? 0));
  return decision || (task.is_done ? done : open);
}

interface Props {
  readonly task: Task;
  readonly onPress: () => void;
}

/** How a task stands, and what changes that. A filled form is only decided on its own page. */
export function StatusBox({ task, onPress }: Props) {
  const { formatMessage } = useIntl();
  const { label, Icon, color } = lookOf(task);
  return (
    <Pressable
      role={needsDecision(task) ? 'button' : 'checkbox'}
      aria-checked={needsDecision(task) ? undefined : Boolean(task.is_done)}
      aria-label={`${task.title ?? ''}: ${formatMessage(label)}`}
      disabled={Boolean(task.is_form)}
      onPress={onPress}
      style={styles.box}
    >
      <Icon width={22} height={22} color={color} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: {
    width: theme.touch,
    minHeight: theme.touch,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
