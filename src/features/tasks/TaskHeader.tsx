import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { IconChevronDown } from '@/icons/signs';
import { Messages } from '@/messages/tasks';
import { selectors } from '@/state';
import { theme } from '@/theme';
import { MaybePressable } from '@/ui/buttons/MaybePressable';
import { Avatar } from '@/ui/cards/Avatar';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import type { ProjectTasksProps } from './props';
import { useProjectName } from './useProjectName';

interface Props extends Partial<ProjectTasksProps> {
  readonly isTeam: boolean;
  /** Chooses between the user's own tasks and the projects. */
  readonly onPress?: () => void;
}

/** Says whose tasks are listed. */
export function TaskHeader({ bundle, isTeam, onPress }: Props) {
  const { formatMessage } = useIntl();
  const user = useSelector(selectors.getUser);
  const title = useProjectName({ bundle }) ?? formatMessage(Messages.tasks);
  return (
    <MaybePressable onPress={onPress} style={styles.header}>
      {!bundle && <Avatar user={user ?? undefined} size={36} />}
      <View style={styles.texts}>
        <Text role="heading" look="title" numberOfLines={1}>
          {title}
        </Text>
        <View style={styles.line}>
          <Text look="note">{formatMessage(isTeam ? Messages.team_task : Messages.private_task)}</Text>
          {onPress && <IconChevronDown width={12} height={8} color={theme.colorNeutral60} />}
        </View>
      </View>
    </MaybePressable>
  );
}

const styles = StyleSheet.create({
  header: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.card,
    paddingHorizontal: theme.space.label,
  },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: theme.space.tight },
});
