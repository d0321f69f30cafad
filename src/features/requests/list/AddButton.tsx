import { StyleSheet } from 'react-native';
import { IconPlus } from '@/icons/signs';
import { Messages } from '@/messages/requestList';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';

interface Props {
  /** Leaves the attention to another button. */
  readonly isQuiet: boolean;
  readonly onPress: () => void;
}

export function AddButton({ isQuiet, onPress }: Props) {
  const { formatMessage } = useIntl();
  return (
    <Pressable
      aria-label={formatMessage(Messages.create_request)}
      onPress={onPress}
      style={[styles.button, isQuiet && styles.quiet]}
    >
      <IconPlus color={isQuiet ? theme.colorPrimary : theme.white} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: theme.space.page,
    bottom: theme.space.page,
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 28,
    backgroundColor: theme.colorPrimary,
    boxShadow: theme.raised,
  },
  quiet: { backgroundColor: theme.white },
});
