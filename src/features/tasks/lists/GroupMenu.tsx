import { IconMoreDots } from '@/icons/records';
import { Messages as Common } from '@/messages/common';
import { theme } from '@/theme';
import { IconButton } from '@/ui/buttons/IconButton';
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
    <IconButton
      label={`${formatMessage(Common.more)}: ${group.name ?? ''}`}
      onPress={() => void onEdit(group)}
    >
      <IconMoreDots color={theme.colorSecondary} />
    </IconButton>
  );
}
