import { StyleSheet } from 'react-native';
import { IconMoreDots } from '@/icons/records';
import { Messages as Common } from '@/messages/common';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';
import type { TaskGroup } from './groups';

interface Props {
  readonly group: TaskGroup;
  /** Offers to change the group, if the user may. */
  readonly onEdit?: (group: TaskGroup) => unknown;
}

/** The user's own sections can't be changed. */
export function GroupMenu({ group, onEdit }: Props) {
  const { formatMessage } = useIntl();
  if (!onEdit || group.is_section) return null;
  return (
    <Pressable
      aria-label={`${formatMessage(Common.more)}: ${group.name ?? ''}`}
      onPress={() => void onEdit(group)}
      style={styles.more}
    >
      <IconMoreDots color={theme.colorSecondary} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  more: { width: theme.touch, height: theme.touch, alignItems: 'center', justifyContent: 'center' },
});
