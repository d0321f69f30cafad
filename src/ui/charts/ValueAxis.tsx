import { StyleSheet, View } from 'react-native';
import { Text } from '../Text';

interface Props {
  readonly ticks: readonly number[];
  readonly height: number;
  readonly toY: (value: number) => number;
  readonly write: (value: number) => string;
}

const HALF_LINE = 8;

/** The numbers at the left of a chart. */
export const ValueAxis = ({ ticks, height, toY, write }: Props) => (
  <View style={[styles.axis, { height }]}>
    {ticks.map(tick => (
      <Text key={tick} look="caption" align="right" style={[styles.tick, { top: toY(tick) - HALF_LINE }]}>
        {write(tick)}
      </Text>
    ))}
    {/* Makes the axis as wide as its longest number. */}
    <Text look="caption" style={styles.widest}>
      {write(ticks.at(-1) ?? 0)}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  axis: { minWidth: 20 },
  tick: { position: 'absolute', right: 0 },
  widest: { opacity: 0 },
});
