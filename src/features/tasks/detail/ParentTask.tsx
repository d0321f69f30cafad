/*
 * Draws a one-line link that names the parent task and opens it in TASK_DETAIL when pressed.
 */
import { Messages } from '@/messages/tasks';
import { gotoRoute } from '@/services/navigation';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import type { Task } from '../props';
import { Guarded } from './Guarded';

/** Leads from a part to the task that it belongs to. */
export function ParentTask({ parent }: { readonly parent: Task }) {
  const { formatMessage } = useIntl();
  // Without a title the line ends after the colon, and only the label is read out.
  const { title = '' } = parent;
  const label = formatMessage(Messages.sub_task_belong_to);
  // Opening a task changes nothing, so isAllowed is set for everyone.
  return (
    <Guarded isAllowed label={label} value={title} onPress={() => gotoRoute('TASK_DETAIL', { data: parent })}>
      <Text look="note" color="primary" numberOfLines={1}>
        {`${label}: ${title}`}
      </Text>
    </Guarded>
  );
}
