/*
 * Draws the report icons from coloured shapes with white details on top, so the order of the
 * joined strings matters: a detail placed before its ground would be hidden. Most are green, and
 * `IconExchange` passes no colour.
 */
import { paint } from '@/theme/palette';
import { drawing } from './drawing';
import { dot, line, rect, round, shape } from './shapes';

/** Icons of the report menu and of dashboards. */

const white = (path: string, width = 1.5) => line(path, paint.white, width);

/**
 * The sheet behind is only a line along the top and the right, the two sides that the front sheet
 * leaves visible.
 */
export const IconDocuments = drawing(
  20,
  20,
  color =>
    line('M6 1.8h9.2a2 2 0 0 1 2 2V15', color, 1.8) +
    rect(2, 4, 12.5, 14.5, 2.2, color) +
    white('M5 8.5h6.5M5 11.5h6.5M5 14.5h4'),
  paint.green,
);
/**
 * The white disc of radius 5.3 under the coloured one of 4.3 leaves a ring 1 wide, which parts the
 * tick's disc from the calendar in the same colour.
 */
export const IconCalendarCheck = drawing(
  20,
  20,
  color =>
    rect(1.5, 3, 15, 14, 2.8, color) +
    line('M5.5 1.5v3M12.5 1.5v3', color, 1.8) +
    white('M4 7.5h10') +
    dot(14.5, 14.5, 5.3, paint.white) +
    dot(14.5, 14.5, 4.3, color) +
    white('M12.6 14.6l1.4 1.4 2.6-2.8'),
  paint.green,
);
export const IconClockSolid = drawing(
  20,
  20,
  color => dot(10, 10, 8.5, color) + white('M10 5.2V10l3.2 2', 1.8),
  paint.green,
);
export const IconIdCards = drawing(
  20,
  20,
  color =>
    line('M5 3h11.5a2 2 0 0 1 2 2v8', color, 1.8) +
    rect(1, 5.5, 15, 11.5, 2.2, color) +
    dot(5.5, 10, 1.7, paint.white) +
    white('M3.5 14c.3-1.6 3.7-1.6 4 0M10 9.5h3.5M10 12.8h3.5'),
  paint.green,
);
export const IconBanknote = drawing(
  18,
  18,
  color =>
    rect(0.5, 2.5, 17, 11, 2.2, color) +
    line(round(9, 8, 2.4), paint.white, 1.5) +
    white('M3 8h.1M15 8h.1', 2),
  paint.green,
  'croppedHeight',
  2,
);
/** Nobody but its owner changes what is marked with it. */
export const IconPadlock = drawing(
  15,
  22,
  color =>
    line('M3.8 9.5V6.2a3.7 3.7 0 0 1 7.4 0v3.3', color, 1.8) +
    rect(1, 9, 13, 11, 2.2, color) +
    dot(7.5, 13.3, 1.5, paint.white) +
    shape('M6.9 13.8h1.2l.5 3H6.4z', paint.white),
  paint.green,
  'room',
);
export const IconExchange = drawing(16, 16, color =>
  line('M2 5h11.5M10.5 2l3 3-3 3M14 11H2.5M5.5 8l-3 3 3 3', color, 1.5),
);
