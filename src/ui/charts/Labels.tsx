import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { Text } from '../Text';
import { labelsPerText } from './scale';

interface Props {
  readonly labels: readonly string[];
  /** Only those from `first` up to but not including `end` are drawn. */
  readonly first: number;
  readonly end: number;
  readonly unit: number;
  /** Upwards at an angle, which lets more of them fit. */
  readonly isTurned: boolean;
  readonly chosen?: number;
}

/** Longer ones are cut, and told in full when the chart is touched. */
const LONGEST = 8;
const LETTER = 7;
/** Longer texts take two lines. */
const WIDEST = 56;
/** Room for a text at an angle. */
const TURNED = 22;

const shorten = (label: string) => (label.length > LONGEST ? `${label.slice(0, LONGEST)}...` : label);

function roomOf(labels: readonly string[]) {
  const longest = Math.min(LONGEST + 2, Math.max(...labels.map(({ length }) => length)));
  return Math.min(WIDEST, (longest + 1) * LETTER);
}

/** Every how many labels one shows. */
const stepOf = (labels: readonly string[], unit: number, isTurned: boolean) =>
  labelsPerText(unit, isTurned ? TURNED : roomOf(labels));

/** Whether the label can be read below the chart. */
export const isReadable = (labels: readonly string[], at: number, unit: number, isTurned: boolean) =>
  (labels[at] ?? '').length <= LONGEST && at % stepOf(labels, unit, isTurned) === 0;

/** The names below a chart. If they are too close together, only some of them show. */
export function Labels({ labels, first, end, unit, isTurned, chosen }: Props) {
  const every = stepOf(labels, unit, isTurned);
  const width = isTurned ? 84 : every * unit;
  return (
    <View style={isTurned || roomOf(labels) === WIDEST ? styles.high : styles.low}>
      {labels.slice(Math.max(0, first), end).map((label, index) => {
        const at = Math.max(0, first) + index;
        if (at % every) return null;
        const left = (at + 0.5) * unit - width / 2;
        return (
          <Text
            key={at}
            look="caption"
            bold={at === chosen}
            align={isTurned ? 'right' : left < 0 ? 'left' : 'center'}
            numberOfLines={isTurned ? 1 : 2}
            style={[
              styles.label,
              { width, left: isTurned ? left - width / 2 + 6 : Math.max(0, left) },
              isTurned && styles.turned,
            ]}
          >
            {isTurned ? shorten(label) : label}
          </Text>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  high: { height: 52 },
  low: { height: 28 },
  label: { position: 'absolute', top: theme.space.label },
  turned: { top: theme.space.tight, transform: [{ rotate: '-45deg' }], transformOrigin: 'right top' },
});
