import { arc } from 'd3-shape';
import { type ChartSettings, sum } from './settings';

export interface Slice {
  readonly label: number;
  readonly value: number;
  readonly color: string;
  /** In radians, clockwise from the top. */
  readonly start: number;
  readonly end: number;
}

const DEGREE = Math.PI / 180;
/** The circle stays open a little, and starts below the right. */
const SPAN = 350 * DEGREE;
const START = (90 + 15) * DEGREE;
const GAP = 5;
const HOLE = 0.1;
const CHOSEN = 13;

/** Slices as large as their share. Values of 0 have none, and neither has a chart of nothing but them. */
export function toSlices({ series: [first] }: ChartSettings, turn = 0): readonly Slice[] {
  if (!first) return [];
  const { values, colors, color } = first;
  const total = sum(values.map(value => Math.max(0, value)));
  let start = START + turn;
  return values.flatMap((value, label) => {
    if (value <= 0) return [];
    const slice = {
      label,
      value,
      color: colors?.[label] ?? color,
      start,
      end: start + (value / total) * SPAN,
    };
    start = slice.end;
    return [slice];
  });
}

const middleOf = ({ start, end }: Slice) => (start + end) / 2;

/** From the middle of the chart, in the direction of a slice. */
export const towards = (slice: Slice, distance: number) => ({
  x: Math.sin(middleOf(slice)) * distance,
  y: -Math.cos(middleOf(slice)) * distance,
});

/** The outline of a slice around the point 0, 0. A chosen one moves out. */
export function outline(slice: Slice, radius: number, isChosen: boolean) {
  const { x, y } = towards(slice, isChosen ? CHOSEN : 0);
  const draw = arc<Slice>()
    .innerRadius(radius * HOLE)
    .outerRadius(radius)
    .startAngle(({ start }) => start)
    .endAngle(({ end }) => end)
    .padAngle(GAP / radius);
  return { path: draw(slice) ?? '', x, y };
}

const full = 2 * Math.PI;

/** The slice at a place, which is measured from the middle. */
export function sliceAt(slices: readonly Slice[], x: number, y: number, radius: number) {
  if (Math.hypot(x, y) > radius + CHOSEN) return;
  const angle = Math.atan2(x, -y);
  return slices.find(({ start, end }) => (((angle - start) % full) + full) % full < end - start);
}
