/*
 * Draws the first series as a pie that can be turned, with values on the slices and a legend with
 * all values below. The caller owns the choice: touches and steps only report a label through
 * onChoose, and the pie changes once chosen comes back. The slices are made from the current turn,
 * and drawing, texts and stepping all go by them.
 */
import { StyleSheet, View } from 'react-native';
import { line, place, shape } from '@/icons/shapes';
import { theme } from '@/theme';
import { isDarkColor } from '@/theme/isDarkColor';
import { Text } from '../Text';
import { Canvas } from './Canvas';
import { onWhite } from './colors';
import { LegendEntry } from './Legend';
import { Stepped } from './Stepped';
import { type ChartSettings, writeValue } from './settings';
import { outline, type Slice, sliceAt, toSlices, towards } from './slices';
import { useTurning } from './useTurning';

interface Props {
  readonly settings: ChartSettings;
  /** The slice that stands out; undefined for none. */
  readonly chosen?: number;
  readonly onChoose: (label?: number) => void;
}

const RADIUS = 115;
/** Room for a slice that has moved out. */
const SIZE = 2 * (RADIUS + 16);
/** How far from the middle the values stand. */
const DISTANCE = RADIUS * 0.66;
const LETTER = 7;

/** What doesn't fit on its slice stands below the chart only. */
function fits(text: string, slice: Slice) {
  const { x, y } = towards(slice, DISTANCE);
  // Half the chord at this height less the distance from the middle, so the room to the nearer
  // side of the circle. With x 75.9 and y 0 it is 115 - 75.9 = 39.1, and twice that is 78.2: 11
  // characters (77) fit, 12 (84) don't. A narrow slice is limited by its arc instead: if end -
  // start is 0.5, that is 37.95, enough for five.
  const toEdge = Math.sqrt(RADIUS ** 2 - y ** 2) - Math.abs(x);
  return text.length * LETTER < Math.min(2 * toEdge, (slice.end - slice.start) * DISTANCE);
}

function drawSlice(slice: Slice, isChosen: boolean) {
  const { path, x, y } = outline(slice, RADIUS, isChosen);
  // Added after the fill, so that the edge lies on top of it.
  const edge = isChosen ? line(path, theme.colorSecondary, 2) : '';
  return place(SIZE / 2 + x, SIZE / 2 + y, shape(path, slice.color) + edge);
}

/** The shares of a whole. A touch moves a slice out, and one beside them moves it back. */
export function PieChart({ settings, chosen, onChoose }: Props) {
  const { title, labels } = settings;
  // The touch is looked up in slices made with the turn that the callback gets, not in those of
  // the last render.
  const { turn, gestures } = useTurning(SIZE / 2, ({ x, y }, now) =>
    onChoose(sliceAt(toSlices(settings, now), x, y, RADIUS)?.label),
  );
  const slices = toSlices(settings, turn);
  const write = (label: number) => writeValue(settings, settings.series[0]?.values[label] ?? 0);
  // Steps count slices, while chosen is a label, and a value of 0 has no slice. For the values 75,
  // 0 and 25 order is [0, 2], so position 1 chooses label 2.
  const order = slices.map(({ label }) => label);
  // Also -1 when the chosen label has no slice; Stepped then has nothing selected.
  const at = chosen === undefined ? -1 : order.indexOf(chosen);
  return (
    <View style={styles.chart}>
      <Stepped
        label={title}
        count={slices.length}
        selected={at < 0 ? undefined : at}
        value={chosen === undefined || at < 0 ? '' : `${labels[chosen]}, ${write(chosen)}`}
        onSelect={next => onChoose(next === undefined ? undefined : order[next])}
        style={styles.pie}
      >
        <View {...gestures} style={styles.pie}>
          <View pointerEvents="none">
            <Canvas
              width={SIZE}
              height={SIZE}
              shapes={slices.map(slice => drawSlice(slice, slice.label === chosen)).join('')}
            />
            {slices.map(slice => {
              // Measured from the middle of the pie. The text box is RADIUS wide, so half of that
              // is taken off to centre it there.
              const { x, y } = towards(slice, DISTANCE);
              const value = write(slice.label);
              return fits(value, slice) ? (
                <Text
                  key={slice.label}
                  look="caption"
                  bold
                  color={isDarkColor(onWhite(slice.color)) ? 'white' : 'secondary'}
                  align="center"
                  style={[styles.value, { left: SIZE / 2 + x - RADIUS / 2, top: SIZE / 2 + y - 8 }]}
                >
                  {value}
                </Text>
              ) : null;
            })}
          </View>
        </View>
      </Stepped>
      <View style={styles.legend}>
        {labels.map((name, label) => (
          <View key={label} style={styles.entry}>
            <LegendEntry
              name={name}
              color={settings.series[0]?.colors?.[label] ?? theme.colorPrimary}
              mark="slice"
              isChosen={label === chosen}
            />
            <Text look="note" bold color="secondary">
              {write(label)}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { gap: theme.space.card },
  pie: { width: SIZE, height: SIZE, alignSelf: 'center', userSelect: 'none' },
  value: { position: 'absolute', width: RADIUS },
  legend: { gap: theme.space.label },
  entry: { flexDirection: 'row', justifyContent: 'space-between', gap: theme.space.card },
});
