/*
 * Draws the key to a chart: for each series a small mark, its name and, on request, its sum.
 * Legend works out the sums first and decides from their lengths whether entries may stand side by
 * side, then hands each one to LegendEntry. The entry looks up its drawing by mark and knows
 * nothing of the chart, so PieChart can use it alone for its slices.
 */
import { StyleSheet, View } from 'react-native';
import { dot } from '@/icons/shapes';
import { theme } from '@/theme';
import { Text } from '../Text';
import { Canvas } from './Canvas';
import { drawBar, drawLine, drawPoint } from './patterns';
import { type ChartSettings, sum, writeValue } from './settings';

const marks = {
  bar: (color: string, series: number) => drawBar({ x: 1, y: 2, width: 14, height: 14 }, color, series),
  // The same functions draw the lines of the chart, so with the same series index the mark gets
  // the same dash and point.
  line: (color: string, series: number) =>
    drawLine('M0 9h28', color, series) + drawPoint(14, 9, color, series),
  slice: (color: string) => dot(8, 9, 7.5, color),
};

interface EntryProps {
  readonly name: string;
  readonly color: string;
  readonly mark: keyof typeof marks;
  readonly series?: number;
  readonly value?: string;
  readonly isChosen?: boolean;
}

export const LegendEntry = ({ name, color, mark, series = 0, value, isChosen }: EntryProps) => (
  <View style={styles.entry}>
    <Canvas width={mark === 'line' ? 28 : 16} height={18} shapes={marks[mark](color, series)} />
    <View style={styles.text}>
      <Text look="note" bold={isChosen}>
        {name}
      </Text>
      {value === undefined ? null : <Text look="section">{value}</Text>}
    </View>
  </View>
);

interface Props {
  readonly settings: ChartSettings;
  readonly mark: 'bar' | 'line';
  /** The sum of each series. Averages have none. */
  readonly hasTotals?: boolean;
}

/** Longer sums have no room beside each other. */
const LONGEST = 11;

/** Names the series of a chart. */
export function Legend({ settings, mark, hasTotals = false }: Props) {
  // Without totals the list is empty: totals[index] is then undefined, and LegendEntry leaves out
  // its second text.
  const totals = hasTotals ? settings.series.map(({ values }) => writeValue(settings, sum(values))) : [];
  // One long sum is enough to give each entry a row of its own: 1,234,567.89 has 12 characters,
  // one over the limit.
  const isWide = totals.some(({ length }) => length > LONGEST);
  return (
    <View style={styles.legend}>
      {settings.series.map(({ name, color }, index) => (
        <View key={index} style={hasTotals && [styles.column, isWide && styles.wide]}>
          <LegendEntry {...{ name, color, mark }} series={index} value={totals[index]} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  legend: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: theme.space.page,
    rowGap: theme.space.label,
  },
  // As high as its neighbour, so that the sums stand in one line below names of different lengths.
  column: { flexDirection: 'row', flexGrow: 1, flexBasis: '40%' },
  wide: { flexBasis: '100%' },
  entry: { flexShrink: 1, flexDirection: 'row', gap: theme.space.label, maxWidth: '100%' },
  text: { flexShrink: 1, justifyContent: 'space-between' },
});
