import { StyleSheet, View } from 'react-native';
import { IconPeople } from '@/icons/records';
import { IconPasswordLock } from '@/icons/security';
import { IconSubTask } from '@/icons/tasks';
import { Messages } from '@/messages/tasks';
import type { PropsOf } from '@/services/navigation';
import { theme } from '@/theme';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { titled } from './titled';
import { useProjectName } from './useProjectName';

/** Where a new task goes, and so who sees it. */
export function Destination({ bundle, parent }: Pick<PropsOf<'NEW_TASK'>, 'bundle' | 'parent'>) {
  const { formatMessage } = useIntl();
  const project = useProjectName({ bundle });
  const [Icon, label, name] = parent
    ? [IconSubTask, Messages.sub_task_belong_to, titled(parent.title)]
    : project
      ? [IconPeople, Messages.public_to, project]
      : [IconPasswordLock, Messages.private_task, ''];
  return (
    <View style={styles.line}>
      <Icon width={20} height={20} color={theme.colorPrimary} />
      <Text look="note" numberOfLines={2} style={styles.text}>
        {formatMessage(label)}{' '}
        <Text look="note" bold>
          {name}
        </Text>
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: theme.space.label },
  text: { flexShrink: 1 },
});
