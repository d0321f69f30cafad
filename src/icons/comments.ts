/*
 * Two line icons whose default colours differ: the attachment takes the ink colour from `drawing`,
 * while the plane is white.
 */
import { paint } from '@/theme/palette';
import { drawing } from './drawing';
import { line } from './shapes';

export const IconAttach = drawing(12, 12, color =>
  line(
    'M10.3 5.6L6 9.9a2.5 2.5 0 0 1-3.6-3.6l4.5-4.4a1.7 1.7 0 0 1 2.4 2.4L4.9 8.6a.8.8 0 0 1-1.2-1.2l4-3.9',
    color,
    1.1,
  ),
);
/** A paper plane. */
export const IconInlineSend = drawing(
  28,
  28,
  color => line('M24.5 3.5L3.5 11l9 4.5 4.5 9zM24.5 3.5l-12 12', color, 2),
  paint.white,
);
