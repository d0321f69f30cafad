/*
 * Builds SVG markup for bars, points and lines that differ by series and not by colour alone. The
 * functions keep no state and return strings, which callers join. The remainder of the series
 * index picks from each list, so bars repeat after five series, points and dashes after four.
 */
import { box, dot, line, rect, shape } from '@/icons/shapes';
import { theme } from '@/theme';
import { edgeOf } from './colors';

interface Area {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

const DISTANCE = 7;
/** Patterns can't be told apart on what is narrower. */
const NARROW = 2;

/** Diagonal lines that end at the edges of the area. */
function stripes({ x, y, width, height }: Area, isMirrored: boolean) {
  const [right, bottom] = [x + width, y + height];
  const count = Math.floor((width + height) / DISTANCE);
  return Array.from({ length: count }, (_, at) => {
    // Along one stripe x + y stays the same, namely sum. In the legend's area (1, 2, 14 by 14) the
    // first sum is 6.5, and the stripe runs from 1, 5.5 to 4.5, 2.
    const sum = x + y + (at + 0.5) * DISTANCE;
    const from = Math.max(x, sum - bottom);
    const to = Math.min(right, sum - y);
    // Mirroring swaps left and right and keeps the height, so both directions can use the same
    // ends.
    const place = (across: number) =>
      `${(isMirrored ? x + right - across : across).toFixed(1)} ${(sum - across).toFixed(1)}`;
    return `M${place(from)}L${place(to)}`;
  }).join('');
}

const levels = ({ x, y, width, height }: Area) =>
  Array.from(
    { length: Math.floor(height / DISTANCE) },
    (_, at) => `M${x} ${(y + (at + 0.5) * DISTANCE).toFixed(1)}h${width}`,
  ).join('');

/** By the place of the series, so that nobody depends on the colours. The first one is filled. */
const patterns = [
  undefined,
  (area: Area) => stripes(area, false),
  levels,
  (area: Area) => stripes(area, true),
  (area: Area) => stripes(area, false) + stripes(area, true),
];

export function drawBar(area: Area, color: string, series: number) {
  const { x, y, width, height } = area;
  if (height <= 0 || width <= 0) return '';
  const pattern = width > NARROW ? patterns[series % patterns.length] : undefined;
  // The outline gets thinner on bars less than 6 wide, or it would hide their colour: 0.5 for a
  // width of 2.
  const outline = line(box(x, y, width, height, 0), edgeOf(color), Math.min(1.5, width / 4));
  if (!pattern) return rect(x, y, width, height, 0, color) + outline;
  const lines = `<path d="${pattern(area)}" stroke="${color}" stroke-width="3.5"/>`;
  // The order matters: the outline comes last and covers the ends of the stripes.
  return rect(x, y, width, height, 0, theme.white) + lines + outline;
}

const RADIUS = 5;
const points = [
  (x: number, y: number, color: string) => dot(x, y, RADIUS, color),
  (x: number, y: number, color: string) => rect(x - 4.5, y - 4.5, 9, 9, 1, color),
  (x: number, y: number, color: string) => shape(`M${x} ${y - 6}l6 10.5h-12z`, color),
  (x: number, y: number, color: string) => shape(`M${x} ${y - 6.5}l6.5 6.5-6.5 6.5-6.5-6.5z`, color),
];
const dashes = ['', '7 4', '2 4', '10 4 2 4'];

export const drawPoint = (x: number, y: number, color: string, series: number) =>
  points[series % points.length]?.(x, y, color) ?? '';
export const drawLine = (path: string, color: string, series: number) =>
  line(path, color, 2, dashes[series % dashes.length]);
