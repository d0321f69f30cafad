import { StyleSheet, View } from 'react-native';
import { IconPlus } from '@/icons/signs';
import { theme } from '@/theme';
import { useScreenEnd } from '../states/screenEnd';
import { Pressable } from './Pressable';

const SIZE = 56;

interface Props {
  readonly label: string;
  /** Leaves the attention to another button. */
  readonly isQuiet?: boolean;
  readonly onPress: () => void;
}

/** Lies above the end of a list, which ends with `AddButtonRoom`. */
export function AddButton({ label, isQuiet, onPress }: Props) {
  useScreenEnd(SIZE + theme.space.page);
  return (
    <Pressable aria-label={label} onPress={onPress} style={[styles.button, isQuiet && styles.quiet]}>
      <IconPlus color={isQuiet ? theme.colorPrimary : theme.white} />
    </Pressable>
  );
}

/** Lets the last row of a list be scrolled clear of the button. */
export const AddButtonRoom = () => <View style={styles.room} />;

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: theme.space.page,
    bottom: theme.space.page,
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    backgroundColor: theme.colorPrimary,
    boxShadow: theme.raised,
  },
  quiet: { backgroundColor: theme.white },
  room: { height: 2 * theme.touch },
});
