import { Messages } from '@/messages/tasks';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import type { Task } from '../props';
import { Guarded } from './Guarded';

interface Props {
  readonly parent: Task;
  readonly onPress: () => void;
}

/** Leads from a part to the task that it belongs to. */
export function ParentTask({ parent: { title = '' }, onPress }: Props) {
  const { formatMessage } = useIntl();
  const label = formatMessage(Messages.sub_task_belong_to);
  return (
    <Guarded isAllowed label={label} value={title} onPress={onPress}>
      <Text look="note" color="primary" numberOfLines={1}>
        {`${label}: ${title}`}
      </Text>
    </Guarded>
  );
}
