/*
 * Draws each series as a smoothed line with points and a tinted area. Plot handles scrolling and
 * touches and calls drawLines for a range of labels at a time. Since lengthOf gives both the scale
 * and the bubble's height, these agree with the drawn points.
 */
import { area, curveMonotoneX, line as toLine } from 'd3-shape';
import { View } from 'react-native';
import { line, shape } from '@/icons/shapes';
import { theme } from '@/theme';
import { lengthOf } from './bars';
import { Legend } from './Legend';
import { type Frame, Plot, type Touched } from './Plot';
import { drawLine, drawPoint } from './patterns';
import type { ChartSettings } from './settings';

interface Props {
  readonly settings: ChartSettings;
  readonly hasTotals?: boolean;
}

const IN_VIEW = 7;
/** How far a smoothed line looks beyond a point. */
const AROUND = 2;
const AREA = '64';

function drawLines(
  { series }: ChartSettings,
  { unit, toY }: Frame,
  first: number,
  end: number,
  touched?: Touched,
) {
  // The curve between two points also depends on the next point on either side. Parts that meet
  // between labels 9 and 10 thus both need 8 to 11, or the line could have a kink at the seam. For
  // labels 10 to 19, indexes 8 to 21 are drawn.
  const start = Math.max(0, first - AROUND);
  const toX = (index: number) => (start + index + 0.5) * unit;
  const rule = touched && line(`M${(touched.label + 0.5) * unit} ${toY(0)}V0`, theme.colorNeutral40, 1);
  const lines = series.map(({ values, color }, at) => {
    const shown = values.slice(start, end + AROUND).map(value => toY(Math.max(0, value)));
    const x = (_: number, index: number) => toX(index);
    const below = area<number>(x, toY(0), y => y).curve(curveMonotoneX)(shown) ?? '';
    const path = toLine<number>(x, y => y).curve(curveMonotoneX)(shown) ?? '';
    const points = shown.map((y, index) => drawPoint(toX(index), y, color, at)).join('');
    // Cutting to seven characters drops any opacity the colour has, so that AREA takes its place.
    return shape(below, color.slice(0, 7) + AREA) + drawLine(path, color, at) + points;
  });
  return (rule ?? '') + lines.join('');
}

/** Smoothed lines with the areas below them. A touch shows all values of a point in time. */
export function LineChart({ settings, hasTotals }: Props) {
  // The leading 0 matters for a chart without labels, where the maximum of nothing would be
  // -Infinity.
  const highest = Math.max(0, ...settings.labels.map((_, label) => lengthOf(settings, false, label)));
  return (
    <View>
      <Legend settings={settings} mark="line" hasTotals={hasTotals} />
      <Plot
        settings={settings}
        inView={IN_VIEW}
        highest={highest}
        draw={(frame, first, end, touched) => drawLines(settings, frame, first, end, touched)}
        find={at => ({ label: Math.max(0, Math.floor(at)) })}
        locate={({ label }) => ({ at: label + 0.5, value: lengthOf(settings, false, label) })}
      />
    </View>
  );
}
