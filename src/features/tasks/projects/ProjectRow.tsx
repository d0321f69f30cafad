import { StyleSheet, View } from 'react-native';
import { IconCheckList } from '@/icons/editor';
import { IconMoreDots } from '@/icons/records';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/tasks';
import type { TaskBundle } from '@/state';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';
import { ListRow } from '@/ui/lists/ListRow';

interface Props {
  readonly project: TaskBundle;
  /** For those who manage the project. */
  readonly onMore?: () => void;
  readonly onPress: () => void;
}

const ProjectTile = ({ color }: Pick<TaskBundle, 'color'>) => (
  <View style={[styles.tile, { backgroundColor: color || theme.colorSecondaryLight }]}>
    <IconCheckList width={20} height={20} color={theme.white} />
  </View>
);

export function ProjectRow({ project, onMore, onPress }: Props) {
  const { formatMessage } = useIntl();
  const { name, color, user_count = 0 } = project;
  return (
    <ListRow
      left={<ProjectTile color={color} />}
      label={name}
      note={`${user_count} ${formatMessage(Messages.member)}`}
      onPress={onPress}
      aside={
        onMore && (
          <Pressable
            aria-label={`${formatMessage(Common.more)}: ${name}`}
            onPress={onMore}
            style={styles.more}
          >
            <IconMoreDots color={theme.colorSecondary} />
          </Pressable>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  tile: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: theme.radius },
  more: { width: theme.touch, height: theme.touch, alignItems: 'center', justifyContent: 'center' },
});
