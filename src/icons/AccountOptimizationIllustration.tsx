/*
 * Draws a shield and a password field on a phone by joining SVG fragments, where later ones cover
 * earlier ones. The phone reaches down to y 208 in a picture 168 high, so its lower end is cut
 * off.
 */
import { paint } from '@/theme/palette';
import { drawing } from './drawing';
import { line, place, rect, shape, tick } from './shapes';

const shield =
  shape('M0-38l31 11v22C31 14 18 30 0 38-18 30-31 14-31-5v-22z', paint.white) + tick(-1, 0, paint.green, 1.7);

const password =
  rect(0, 0, 124, 44, 14, paint.white) +
  line('M24 22h.01M42 22h.01M60 22h.01', paint.ink, 9) +
  line('M82 14v16', paint.brand, 3);

/**
 * Seven rows, from y 30 to 138. Dashes of 0.01 start every 15.01 units, so a row 46 long gets four
 * dots.
 */
const points = line(
  Array.from({ length: 7 }, (_, row) => `M314 ${30 + row * 18}h46`).join(''),
  paint.white,
  5,
  '0.01 15',
);

const Picture = drawing(
  375,
  168,
  () =>
    rect(0, 0, 375, 168, 20, paint.greenSoft) +
    shape('M0 22a62 62 0 0 1 0 124z', `${paint.green}33`) +
    shape('M0 46a38 38 0 0 1 0 76z', `${paint.green}55`) +
    points +
    rect(112, 18, 120, 190, 22, paint.ink) +
    rect(120, 26, 104, 182, 15, paint.brandSoft) +
    place(172, 76, shield) +
    place(176, 116, password),
);

/** A phone that is protected by a password. */
export const AccountOptimizationIllustration = ({ width = 375 }: { readonly width?: number }) => (
  <Picture width={width} height={(width * 168) / 375} />
);
