import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { Text } from '../Text';

interface Props {
  readonly lines: readonly string[];
  /** What the bubble belongs to: its middle, and its upper end from the top of the chart. */
  readonly x: number;
  readonly y: number;
  /** The part of the chart that is in view. */
  readonly from: number;
  readonly to: number;
}

const LINE = 20;
const LETTER = 7.5;
const PADDING = theme.space.label;

/** Shows a touched value above it. */
export function Bubble({ lines, x, y, from, to }: Props) {
  // Estimated: waiting for the measured width would let the bubble jump.
  const widths = lines.map(line => line.length * LETTER);
  const room = Math.min(Math.max(...widths), to - from - 2 * PADDING);
  const width = room + 2 * PADDING;
  const height = widths.reduce((sum, one) => sum + Math.ceil(one / room), 0) * LINE;
  const left = Math.max(from, Math.min(x - width / 2, to - width));
  const top = Math.max(0, y - height - 2 * theme.space.tight - 6);
  return (
    <View pointerEvents="none" style={[styles.bubble, { left, top, width }]}>
      {lines.map(line => (
        <Text key={line} look="note" bold color="white" align="center">
          {line}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    paddingVertical: theme.space.tight,
    borderRadius: theme.radiusSmall,
    backgroundColor: theme.dark,
  },
});
