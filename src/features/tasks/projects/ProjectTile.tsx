import { StyleSheet } from 'react-native';
import { projectIconOf } from '@/icons/projects';
import { Messages } from '@/messages/tasks';
import type { TaskBundle } from '@/state';
import { theme } from '@/theme';
import { isDarkColor } from '@/theme/isDarkColor';
import { MaybePressable } from '@/ui/buttons/MaybePressable';
import { useIntl } from '@/ui/intl';

interface Props extends Pick<TaskBundle, 'icon' | 'color'> {
  /** For a picture among others. */
  readonly name?: string;
  readonly size?: number;
  /** For those who may choose another picture. */
  readonly onPress?: () => void;
}

/** The picture of a project on its colour. */
export function ProjectTile({ icon, color = '', name, size = 40, onPress }: Props) {
  const { formatMessage } = useIntl();
  const Icon = projectIconOf(icon);
  const ground = color || theme.colorSecondaryLight;
  return (
    <MaybePressable
      aria-label={onPress && [formatMessage(Messages.project_icon), name].filter(Boolean).join(': ')}
      onPress={onPress}
      style={[styles.tile, { width: size, height: size, backgroundColor: ground }]}
    >
      {Icon && (
        <Icon
          width={size * 0.55}
          height={size * 0.55}
          color={isDarkColor(ground) ? theme.white : theme.colorSecondary}
        />
      )}
    </MaybePressable>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center', borderRadius: theme.radius },
});
