import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { Choice, type ChoiceProps } from './Choice';

interface Props extends ChoiceProps {
  readonly selected?: boolean;
  readonly onPress?: () => void;
}

/** Only the mark, for options that show more than a label. */
export const RadioMark = ({ selected, disabled }: Pick<Props, 'selected' | 'disabled'>) => (
  <View style={[styles.ring, disabled && styles.greyed]}>{selected && <View style={styles.dot} />}</View>
);

export const RadioButton = ({ selected = false, ...choice }: Props) => (
  <Choice {...choice} role="radio" checked={selected}>
    <RadioMark selected={selected} disabled={choice.disabled} />
  </Choice>
);

const styles = StyleSheet.create({
  ring: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: 1.5,
    borderColor: theme.colorPrimary,
  },
  // Unlike a background, a border also shows with the system's high-contrast colours.
  dot: { borderWidth: 5, borderRadius: 5, borderColor: theme.colorPrimary },
  greyed: { opacity: 0.4 },
});
