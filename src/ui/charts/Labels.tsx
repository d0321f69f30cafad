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
/** Longer texts take several lines. */
const WIDEST = 56;
/** Room for a text at an angle. */
const TURNED = 22;
/** How far a text at 45 degrees goes to the left and down, as a part of its length. */
const SLANT = Math.SQRT1_2;
const LINE = 18;
const LONGEST_SLANTED = 84;

const shorten = (label: string) => (label.length > LONGEST ? `${label.slice(0, LONGEST)}...` : label);

function roomOf(labels: readonly string[]) {
  const longest = Math.min(LONGEST + 2, Math.max(...labels.map(({ length }) => length)));
  return Math.min(WIDEST, (longest + 1) * LETTER);
}

/** Every how many labels one shows. */
const stepOf = (labels: readonly string[], unit: number, isTurned: boolean) =>
  labelsPerText(unit, isTurned ? TURNED : roomOf(labels));

const lengthOf = (label: string) => shorten(label).length * LETTER;

/** Where a text at an angle ends. It may not begin outside of the chart, so the first ones have to be short. */
function slantAt(at: number, unit: number) {
  // Its line leans to the right.
  const end = (at + 0.5) * unit + Math.min(6, unit / 2 - LINE * SLANT);
  return { end, longest: end / SLANT };
}

const isCutAt = (label: string, at: number, unit: number) => lengthOf(label) > slantAt(at, unit).longest;

/** Whether the label can be read below the chart. */
export function isReadable(labels: readonly string[], at: number, unit: number, isTurned: boolean) {
  const label = labels[at] ?? '';
  const isCut = label.length > LONGEST || (isTurned && isCutAt(label, at, unit));
  return !isCut && at % stepOf(labels, unit, isTurned) === 0;
}

function heightOf(labels: readonly string[], room: number, isTurned: boolean) {
  if (isTurned) return Math.max(...labels.map(lengthOf)) * SLANT + LINE;
  return labels.some(({ length }) => length * LETTER > room) ? 60 : 28;
}

function placeOf(at: number, unit: number, every: number, isTurned: boolean) {
  if (isTurned) {
    const { end, longest } = slantAt(at, unit);
    const width = Math.min(LONGEST_SLANTED, longest);
    return { width, left: end - width, align: 'right' } as const;
  }
  const width = every * unit - theme.space.tight;
  const left = (at + 0.5) * unit - width / 2;
  return { width, left: Math.max(0, left), align: left < 0 ? 'left' : 'center' } as const;
}

/** The names below a chart. If they are too close together, only some of them show. */
export function Labels({ labels, first, end, unit, isTurned, chosen }: Props) {
  const every = stepOf(labels, unit, isTurned);
  return (
    <View style={{ height: heightOf(labels, every * unit, isTurned) }}>
      {labels.slice(Math.max(0, first), end).map((label, index) => {
        const at = Math.max(0, first) + index;
        // Where some are left out anyway, so is the first one if it has no room.
        if (at % every || (every > 1 && isTurned && isCutAt(label, at, unit))) return null;
        const { align, ...place } = placeOf(at, unit, every, isTurned);
        return (
          <Text
            key={at}
            look="caption"
            bold={at === chosen}
            align={align}
            numberOfLines={isTurned ? 1 : 3}
            style={[styles.label, place, isTurned && styles.turned]}
          >
            {isTurned ? shorten(label) : label}
          </Text>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  label: { position: 'absolute', top: theme.space.label },
  turned: { top: theme.space.tight, transform: [{ rotate: '-45deg' }], transformOrigin: 'right top' },
});
