/*
 * Joins strings of SVG markup into icons, most of them on a 20 by 20 square. Parts are painted in
 * the order in which the strings are joined, so a white detail has to come after the coloured
 * shape it lies on. White is fixed, while the other colour is handed to the drawing function. The
 * tools name their own colour, and the setup icons share green and the 'room' frame.
 */
import { paint } from '@/theme/palette';
import { drawing } from './drawing';
import { box, dot, line, rect, round, shape } from './shapes';

/** Icons of the managers' menus, in the style of those in the account menu. */

const white = (path: string, width = 1.6) => line(path, paint.white, width);
const tool = (draw: (color: string) => string, color: string) => drawing(20, 20, draw, color);
const setup = (draw: (color: string) => string) => drawing(20, 20, draw, paint.green, 'room');

export const IconToolCompany = drawing(
  16,
  20,
  color => rect(1, 1, 14, 18, 2.5, color) + white('M5 5.5h1M10 5.5h1M5 9.5h1M10 9.5h1M8 19v-4.5', 2),
  paint.green,
);
/**
 * The person at the back is painted first, at half opacity, so the one in front covers the
 * overlap.
 */
export const IconToolEmployees = tool(
  color =>
    `<g opacity=".5">${dot(14, 6, 3, color)}${shape('M10 17c0-4.5 1-6.5 4-6.5s5 2 5 5.3A1.2 1.2 0 0 1 17.8 17z', color)}</g>` +
    dot(7, 6, 3.6, color) +
    shape(
      'M7 11c3.6 0 6 2.3 6 5.8a1.2 1.2 0 0 1-1.2 1.2H2.2A1.2 1.2 0 0 1 1 16.8C1 13.3 3.4 11 7 11z',
      color,
    ),
  paint.green,
);
export const IconToolShifts = tool(color => dot(10, 10, 9, color) + white('M10 5v5l3.2 2', 2), paint.blue);
export const IconToolSchedule = tool(
  color =>
    rect(1.5, 3, 17, 16, 3.5, color) +
    line('M6 1.5v3M14 1.5v3', color, 2) +
    white('M4.5 8h11M6 11.7h2M12 11.7h2M6 15h2M12 15h2'),
  paint.blue,
);
/**
 * The face reaches furthest left, to 4.5, at the height of the middle stroke, so that stroke ends
 * sooner, at 2.5 instead of 3.5.
 */
export const IconToolQuickClock = tool(
  color =>
    dot(12, 10, 7.5, color) + white('M12 6v4l2.5 1.5', 1.8) + line('M1.5 6h2M1 10h1.5M1.5 14h2', color, 1.8),
  paint.blue,
);
/**
 * The white stroke of width 6 lies under the pencil of width 3 and clears about 1.5 on both sides
 * of it. Painted later, it would hide the pencil.
 */
export const IconToolEditTime = tool(
  color =>
    dot(8.5, 8.5, 7.5, color) +
    white('M8.5 4.5v4L6 10', 1.8) +
    white('M12 17.5l6-6', 6) +
    line('M12.3 17.3l5.5-5.5', color, 3),
  paint.blue,
);
export const IconToolWebAdmin = tool(
  color =>
    rect(1, 2, 18, 12.5, 2.5, color) + line('M10 14v4M6.5 18.2h7', color, 2) + white('M4.5 6h5M4.5 9.5h8'),
  paint.peach,
);
export const IconToolWifiInfo = tool(
  color => line('M2 7.5q8-7 16 0M5 11.5q5-4 10 0', color, 2.4) + dot(10, 15.7, 2, color),
  paint.blue,
);

/**
 * The three folds are separate subpaths with gaps from 7 to 8 and from 12 to 13, so they need no
 * lines between them.
 */
export const IconSetupRegion = setup(color =>
  shape(
    'M1.5 4.5a1 1 0 0 1 1.4-.9L7 5.3v12.4l-4.7-1.9a1.3 1.3 0 0 1-.8-1.2zM8 5.3l4-1.8v12.4l-4 1.8zM13 3.5l4.7 1.7a1.3 1.3 0 0 1 .8 1.2v10.1a1 1 0 0 1-1.4.9L13 15.9z',
    color,
  ),
);
/**
 * The awning ends in three half circles of radius 2.83, which lead from 18.5 back to 1.5.
 */
export const IconSetupBranch = setup(
  color =>
    shape('M4 2h12l2.5 5.5a2.83 2.83 0 0 1-5.67 0 2.83 2.83 0 0 1-5.66 0 2.83 2.83 0 0 1-5.67 0z', color) +
    line('M3.5 12.5V17a1 1 0 0 0 1 1h11a1 1 0 0 0 1-1v-4.5M8.5 18v-4h3v4', color, 1.8),
);
export const IconSetupPosition = setup(
  color =>
    line('M7 5V3.5A1.5 1.5 0 0 1 8.5 2h3A1.5 1.5 0 0 1 13 3.5V5', color, 1.8) +
    rect(1, 5, 18, 13, 3, color) +
    white('M1 11h6.5M12.5 11H19M10 10v2.5'),
);
/**
 * The connector comes down at 4.5 and 15.5, the middles of the lower boxes: 1 + 3.5 and 12 + 3.5.
 */
export const IconSetupDepartment = setup(
  color =>
    rect(6, 1.5, 8, 6, 1.8, color) +
    rect(1, 12.5, 7, 6, 1.8, color) +
    rect(12, 12.5, 7, 6, 1.8, color) +
    line('M10 7v3M4.5 12.5V11a1 1 0 0 1 1-1h9a1 1 0 0 1 1 1v1.5', color, 1.5),
);
export const IconSetupWifi = setup(
  color => dot(10, 10, 9, color) + white('M5.5 9q4.5-3.7 9 0M7.5 12q2.5-2 5 0M10 14.8v.01', 1.8),
);
export const IconSetupLocation = setup(
  color =>
    shape('M10 19c-4.5-4.5-7-7.8-7-11.3a7 7 0 0 1 14 0C17 11.2 14.5 14.5 10 19z', color) +
    dot(10, 7.7, 2.7, paint.white),
);
/**
 * The strokes of length .01 show as dots 2.4 wide, because `line` gives them round ends.
 */
export const IconSetupQrCode = setup(
  () =>
    line(
      `${box(2, 2, 5.5, 5.5, 1)}${box(12.5, 2, 5.5, 5.5, 1)}${box(2, 12.5, 5.5, 5.5, 1)}`,
      paint.green,
      2,
    ) + line('M12.5 12.5h.01M18 12.5h.01M15.25 15.25h.01M12.5 18h.01M18 18h.01', paint.green, 2.4),
);
export const IconSetupWanIp = setup(color =>
  line(`${round(10, 10, 8)}M2 10h16M10 2c-4 4.5-4 11.5 0 16M10 2c4 4.5 4 11.5 0 16`, color, 1.8),
);
