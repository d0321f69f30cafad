/*
 * Draws the pictures for the choices made when a company is set up: kinds of business, and
 * purposes. Each function returns one string of markup in which later parts cover earlier ones, so
 * the order of the terms is the order of depth: pencilled areas first, details and ink lines on
 * top. The colours are fixed, so `color` has no effect on these components.
 */
import { paint } from '@/theme/palette';
import { drawing } from './drawing';
import { corners, pencilled, slice } from './pencil';
import { dot, line, rect, round, shape, tick } from './shapes';

const green = '#4BD693';
const mint = '#78E0AE';
const steel = '#B3C0E0';
const mist = '#E4ECFF';
/**
 * With the frame `room`, another size changes the space and not the scale: at a width of 60, a
 * picture 52 wide gets 8 empty units on its right. The `undefined` only skips the default colour,
 * which `draw` doesn't use.
 */
const picture = (width: number, height: number, draw: () => string) =>
  drawing(width, height, draw, undefined, 'room');
const ink = (path: string, width = 1.6) => line(path, paint.ink, width);

export const BusinessHospitalIllustration = picture(
  52,
  53,
  () =>
    pencilled(corners(3, 26, 46, 24), mist, steel) +
    pencilled(corners(14, 12, 24, 38), paint.greenSoft, mint) +
    dot(26, 22, 7, paint.white) +
    line('M26 18.5v7M22.5 22h7', '#FF6E88', 2.6) +
    rect(21.5, 37, 9, 13, 1.5, paint.white) +
    ink('M2 50.5h48M26 37.5v13M7.5 33v4M44.5 33v4M7.5 42v4M44.5 42v4'),
);
/**
 * The thick grey arm comes before the joints at 9, 27 and 20, 11, so that they cover its bends.
 * The small ink circles use the same two centres and have to move with them.
 */
export const BusinessProductionIllustration = picture(
  53,
  52,
  () =>
    pencilled(corners(28, 28, 18, 15), paint.greenSoft, green) +
    line('M9 42V27L20 11h17v7', '#ACB2C1', 4) +
    line('M31.5 24v-3.5h11V24', '#ACB2C1', 2.6) +
    rect(3, 38, 13, 6, 2, '#ACB2C1') +
    dot(9, 27, 3.6, '#D6D8E0') +
    dot(20, 11, 3.6, '#D6D8E0') +
    ink('M2 46h49') +
    ink(`${round(9, 27, 1)}${round(20, 11, 1)}`, 1) +
    line('M8 50h.01M17 50h.01M26 50h.01M35 50h.01M44 50h.01', '#D6D8E0', 3.5),
);
export const BusinessBuildingIllustration = picture(
  52,
  52,
  () =>
    pencilled(corners(30, 22, 18, 27), mist, '#DCE7F9') +
    pencilled(corners(8, 5, 24, 44), paint.greenSoft, green) +
    line(
      'M14.5 12h2.5M23 12h2.5M14.5 19h2.5M23 19h2.5M14.5 26h2.5M23 26h2.5M14.5 33h2.5M23 33h2.5',
      paint.white,
      3.5,
    ) +
    rect(16, 39, 8, 10, 1.5, paint.white) +
    ink('M2 49.5h48M38 29h4M38 36h4M38 43h4'),
);
export const BusinessDistributionIllustration = picture(
  52,
  47,
  () =>
    pencilled(corners(2, 6, 30, 29), paint.greenSoft, green) +
    pencilled(corners(34, 16, 15.5, 19), mist, steel) +
    rect(39, 19, 8, 7, 1.5, paint.white) +
    ink('M2 37.5h48') +
    dot(13, 38, 5.5, paint.ink) +
    dot(13, 38, 2, paint.white) +
    dot(41, 38, 5.5, paint.ink) +
    dot(41, 38, 2, paint.white),
);
/**
 * The awning has six stripes of 7.333, from x = 4 to 4 + 6 * 7.333 = 48. The radius 3.666 is half
 * a stripe, which makes its lower end a half circle. Even stripes are green, odd ones peach.
 */
export const BusinessRetailerIllustration = picture(
  52,
  52,
  () =>
    pencilled(corners(7, 20, 38, 29), mist, '#C9D6F3') +
    [0, 1, 2, 3, 4, 5]
      .map(n => shape(`M${4 + n * 7.333} 7h7.333v12a3.666 3.666 0 0 1-7.333 0z`, n % 2 ? '#FFC9B3' : green))
      .join('') +
    rect(12, 29, 13, 12, 1.5, paint.white) +
    rect(30, 29, 10, 20, 1.5, paint.white) +
    ink('M2 49.5h48M37 38.5v1.5'),
);
/**
 * Three ringed dots, 18 apart. A ring reaches 6.5 + 0.7 = 7.2 from its centre, so the last one
 * ends at 51.2, just inside the width of 52.
 */
export const OtherOptionIllustration = picture(52, 15, () =>
  [8, 26, 44].map(x => dot(x, 7.5, 4.5, mint) + ink(round(x, 7.5, 6.5), 1.4)).join(''),
);

/**
 * Each y is the middle of a row: the square starts 4 above it and is 8 high, and tick and line sit
 * on it. The middle row has the paler square and the shorter line.
 */
export const PurposeTimekeepingIllustration = picture(
  52,
  52,
  () =>
    pencilled(corners(8, 4, 36, 44), mist, '#D3DFFA') +
    [13, 26, 39]
      .map(
        (y, row) =>
          rect(13, y - 4, 8, 8, 2, row % 2 ? mint : green) +
          tick(17, y, paint.white, 0.3) +
          ink(`M26 ${y}h${row % 2 ? 8 : 12}`, 2),
      )
      .join(''),
);
export const PurposeTaskIllustration = picture(
  52,
  52,
  () =>
    pencilled(corners(3, 5, 21, 42), '#DCE7F9', steel) +
    pencilled(corners(28, 5, 21, 42), '#DCE7F9', steel) +
    rect(6.5, 9, 14, 11, 2, paint.white) +
    rect(6.5, 23, 14, 11, 2, paint.white) +
    rect(31.5, 9, 14, 11, 2, paint.white) +
    ink('M10 13h7M10 16.5h4M10 27h7M10 30.5h4M35.5 14.5l2.2 2.2 4-4.4'),
);
/**
 * The angles are degrees, clockwise from the right, with -90 at the top. The slices take 120, 100,
 * 70 and 70, together 360. The ink lines repeat the borders at 30, 130 and 200 as fixed end
 * points, so an angle can't change without its line.
 */
export const PurposeKpiIllustration = picture(
  52,
  52,
  () =>
    pencilled(slice(26, 26, 22, -90, 30), '#D6E6FF', '#75ACFF') +
    pencilled(slice(26, 26, 22, 30, 130), '#FFE0E5', '#FF9FB0') +
    pencilled(slice(26, 26, 22, 130, 200), '#FFEBE2', '#FFC9B3') +
    pencilled(slice(26, 26, 22, 200, 270), '#FFF0DF', '#FFD3A0') +
    ink('M26 4v22L45 37M26 26L11.9 42.9M26 26L5.3 18.5'),
);
