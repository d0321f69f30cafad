/*
 * Draws a ring, with a dot inside when selected, and an optional label as one pressable row. It
 * keeps no state of its own, so a press changes nothing here until the parent passes a new
 * `selected`.
 */
import { StyleSheet, View } from 'react-native';
import { Pressable } from './Pressable';
import { Text } from './Text';
import { theme } from './theme';

interface Props {
  readonly selected?: boolean;
  readonly onPress?: () => void;
  readonly disabled?: boolean;
  readonly label?: string;
}

export const RadioButton = ({ selected = false, onPress, disabled = false, label }: Props) => (
  <Pressable
    role="radio"
    aria-checked={selected}
    aria-label={label}
    disabled={disabled}
    onPress={onPress}
    style={styles.row}
  >
    <View style={styles.ring}>{selected && <View style={styles.dot} />}</View>
    {label ? (
      <Text weight="medium" style={styles.label}>
        {label}
      </Text>
    ) : null}
  </Pressable>
);

/**
 * The row is at least `theme.touch` wide and high, although the ring measures only 20. Each radius
 * is half its width, so both must change together to stay circles.
 */
const styles = StyleSheet.create({
  row: { minHeight: theme.touch, minWidth: theme.touch, flexDirection: 'row', alignItems: 'center', gap: 12 },
  ring: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: 1.5,
    borderColor: theme.colorPrimary,
  },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: theme.colorPrimary },
  label: { flexShrink: 1 },
});
