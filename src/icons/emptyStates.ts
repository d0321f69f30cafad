/*
 * Draws two 100 by 100 pictures for lists without content, in fixed colours that ignore `color`.
 * Depth follows the order of the terms: a pencilled sheet behind, the white page, its folded
 * corner, the outline, and a round sign in front.
 */
import { paint } from '@/theme/palette';
import { drawing } from './drawing';
import { corners, pencilled } from './pencil';
import { dot, line, round, shape } from './shapes';

const ink = (path: string, width = 2) => line(path, paint.ink, width);

export const EmptyDocumentsIllustration = drawing(
  100,
  100,
  () =>
    pencilled(corners(38, 14, 40, 56), '#E4ECFF', '#B3C0E0') +
    shape('M22 24h32l12 12v46H22z', paint.white) +
    shape('M54 24v12h12z', '#A5EBC9') +
    ink('M54 24H24a2 2 0 0 0-2 2v54a2 2 0 0 0 2 2h40a2 2 0 0 0 2-2V36zM54 24v12h12') +
    line('M31 46h26M31 56h26M31 66h14', '#A3B0D6', 3) +
    dot(72, 76, 12, '#1ECC78') +
    line('M67 76h10', paint.white, 3),
);
/**
 * The lens is built from circles around 46, 56. The ink ring has radius 14 and width 2, so it
 * covers 13 to 15 and meets the edge of the mint disc. All three must move together.
 */
export const NoDataIllustration = drawing(
  100,
  100,
  () =>
    pencilled(corners(36, 14, 44, 64), '#E4ECFF', '#CBD8F5') +
    shape('M34 22h36v62H22V34z', paint.white) +
    shape('M34 22v12H22z', '#A3B0D6') +
    ink('M34 22h34a2 2 0 0 1 2 2v58a2 2 0 0 1-2 2H24a2 2 0 0 1-2-2V34zM34 22v12H22') +
    line('M60 62l22 10', '#8793B4', 6) +
    dot(46, 56, 15, paint.white) +
    dot(46, 56, 13, '#78E0AE') +
    ink(round(46, 56, 14)),
);
