import { IconMoreDots } from '@/icons/records';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/tasks';
import type { TaskBundle } from '@/state';
import { theme } from '@/theme';
import { IconButton } from '@/ui/buttons/IconButton';
import { useIntl } from '@/ui/intl';
import { ListRow } from '@/ui/lists/ListRow';
import { ProjectTile } from './ProjectTile';

interface Props {
  readonly project: TaskBundle;
  /** For those who manage the project. */
  readonly onIcon?: () => void;
  readonly onMore?: () => void;
  readonly onPress: () => void;
}

export function ProjectRow({ project, onIcon, onMore, onPress }: Props) {
  const { formatMessage } = useIntl();
  const { name, icon, color, user_count = 0 } = project;
  return (
    <ListRow
      before={<ProjectTile icon={icon} color={color} name={name} onPress={onIcon} />}
      label={name}
      note={formatMessage(Messages.member, { count: user_count })}
      onPress={onPress}
      aside={
        onMore && (
          <IconButton label={`${formatMessage(Common.more)}: ${name}`} onPress={onMore}>
            <IconMoreDots color={theme.colorSecondary} />
          </IconButton>
        )
      }
    />
  );
}
