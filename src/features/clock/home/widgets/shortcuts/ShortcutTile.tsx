import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { eventTrack } from '@/services/reporting/analytics';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import type { Shortcut } from './shortcuts';

interface Props {
  readonly shortcut: Shortcut;
  /** Shown at the end of the tile, which then spans the whole width. */
  readonly children?: ReactNode;
}

export function ShortcutTile({ shortcut, children }: Props) {
  const { message, Icon, open, event } = shortcut;
  const { formatMessage } = useIntl();
  const press = () => {
    if (event) eventTrack(event);
    open();
  };
  return (
    <Pressable onPress={press} style={[styles.tile, children !== undefined && styles.wide]}>
      <Icon />
      <Text bold color="secondary" style={styles.title}>
        {formatMessage(message)}
      </Text>
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: {
    flexGrow: 1,
    flexBasis: '40%',
    gap: theme.space.card,
    padding: theme.space.card,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
  },
  wide: { flexBasis: '100%', flexDirection: 'row', alignItems: 'center' },
  title: { flexGrow: 1, flexShrink: 1 },
});
