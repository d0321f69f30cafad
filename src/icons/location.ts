/*
 * Draws one 200 by 140 town map in fixed colours, from the ground up: streets, blocks, dashed
 * route, then start and pin on top.
 */
import { paint } from '@/theme/palette';
import { drawing } from './drawing';
import { dot, line, place, rect, shape } from './shapes';

/**
 * The tip is at 0, 0, so scaling keeps it in place: it lands on 119, 57, next to the route's end
 * at 117, 57.
 */
const pin = 'M0 0C0-14-21-27-21-45a21 21 0 0 1 42 0C21-27 0-14 0 0z';

/** A route through a town, and somebody's position on it. */
export const GpsNavigationIllustration = drawing(
  200,
  140,
  () =>
    rect(20, 30, 160, 96, 16, paint.pale) +
    shape('M20 92h70l24-62h28l-24 62h62v14H20z', paint.white) +
    rect(34, 44, 46, 34, 6, paint.brandSoft) +
    rect(150, 46, 18, 30, 5, paint.greenSoft) +
    rect(128, 112, 40, 8, 4, paint.greenSoft) +
    line('M34 99h66l17-42', paint.brand, 4, '1 9') +
    dot(34, 99, 6, paint.green) +
    place(119, 57, shape(pin, paint.brand) + dot(0, -45, 8, paint.white), { scale: 0.8 }),
);
