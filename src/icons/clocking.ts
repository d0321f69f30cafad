import { paint } from '@/theme/palette';
import { drawing } from './drawing';
import { hatching, slice } from './pencil';
import { dot, line, round } from './shapes';

/** A clock that keeps running without a network. */
export const OfflineClockIllustration = drawing(
  75,
  75,
  () =>
    dot(34, 40, 29, '#E4ECFF') +
    hatching(slice(34, 40, 28), '#B3C0E0', 5.5, 1.8) +
    dot(34, 40, 20, paint.white) +
    line(`${round(34, 40, 20)}M34 28v12l8 5`, paint.ink, 3) +
    dot(58, 18, 16, paint.white) +
    dot(58, 18, 13.5, '#1ECC78') +
    line('M51 16q7-6 14 0M54.5 20.5q3.5-3 7 0M58 24.7v.01M51 25l14-14', paint.white, 2.2),
);
