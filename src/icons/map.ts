import { paint } from '@/theme/palette';
import { drawing } from './drawing';
import { dot, line, round, shape } from './shapes';

/** The pin at the start of a path. Its tip is the lowest point. */
export const IconMapStart = drawing(
  28,
  38,
  color =>
    shape('M14 38C14 30 1.5 24 1.5 13.5a12.5 12.5 0 0 1 25 0C26.5 24 14 30 14 38z', color) +
    dot(14, 13.5, 4.5, paint.white),
  paint.brand,
);

export const IconLocate = drawing(
  20,
  20,
  color =>
    line(`${round(10, 10, 6)}M10 1.5V4M10 16v2.5M1.5 10H4M16 10h2.5`, color, 1.8) + dot(10, 10, 2.2, color),
  paint.brand,
);
