/*
 * Builds small icons for rows and cards from joined SVG markup, and passes on the map pin from
 * another module under a second name. Later parts cover earlier ones, so white signs follow their
 * coloured ground.
 */
import { paint } from '@/theme/palette';
import { type DrawingProps, drawing } from './drawing';
import { box, dot, line, rect, round, shape } from './shapes';

/** Icons that several areas put on their rows and cards. */

export { IconMapPin as IconLocationPin } from './homeTab';

export const IconClock = drawing(24, 24, color => line(`${round(12, 12, 9)}M12 6.8V12l3.4 2.2`, color, 2));

/** Marks a record that has a reason. */
export const IconNote = drawing(
  24,
  24,
  color =>
    line('M18.5 9.5V5a2 2 0 0 0-2-2h-11a2 2 0 0 0-2 2v14a2 2 0 0 0 2 2H10M7.5 8h7M7.5 12h4.5', color, 2) +
    line('M12.8 20.8l.7-3.2 5.3-5.3a1.8 1.8 0 0 1 2.5 2.5L16 20.1z', color, 1.8),
  '#DCE7F9',
  'shrunk',
);

/** For a clock event that was made on somebody's behalf. */
export const IconPersonBadge = drawing(
  36,
  36,
  color =>
    rect(0, 0, 36, 36, 12, color) +
    dot(18, 13.5, 4.5, paint.white) +
    shape(
      'M18 20c5 0 8 2.4 8 5.8a1.2 1.2 0 0 1-1.2 1.2H11.2a1.2 1.2 0 0 1-1.2-1.2c0-3.4 3-5.8 8-5.8z',
      paint.white,
    ),
  '#B3C0E0',
);

export const IconWarningRed = drawing(
  24,
  24,
  color => dot(12, 12, 10, color) + line('M12 7v5.5M12 16.7v.01', paint.white, 2.4),
  '#FF0E39',
);

/**
 * The canvas fits the dots exactly: with radius 2 they fill 0 to 20 across and 0 to 4 down.
 */
export const IconMoreDots = drawing(
  20,
  4,
  color => [2, 10, 18].map(x => dot(x, 2, 2, color)).join(''),
  '#1ECC78',
);

export const IconCheckCircle = drawing(
  22,
  22,
  color => line(`${round(11, 11, 9.2)}M6.8 11.3l3 3 5.6-6`, color, 1.5),
  '#1ECC78',
);

/**
 * The second body curves inwards on its left and ends at 12.8, which keeps it clear of the first,
 * whose edge is at 11.3.
 */
export const IconPeople = drawing(
  17,
  16,
  color =>
    dot(5.8, 4.6, 3.1, color) +
    shape('M5.8 9c3.4 0 5.5 1.8 5.5 4.6a1 1 0 0 1-1 1h-9a1 1 0 0 1-1-1C.3 10.8 2.4 9 5.8 9z', color) +
    dot(12.6, 5.3, 2.4, color) +
    shape('M12.4 9.2c2.8 0 4.4 1.5 4.4 4a1 1 0 0 1-1 1h-3c.3-2-.4-3.8-1.7-4.9z', color),
  '#4BD693',
  'room',
);

/**
 * The outline stops at 20, 10.5 and at 11.5, 20 to leave the lower right to the clock. Two columns
 * times two rows give four day dots. The `undefined` holds the place of the colour, so that the
 * frame can follow.
 */
export const IconCalendarDate = drawing(
  24,
  24,
  color =>
    line(
      `M20 10.5V7a2 2 0 0 0-2-2H5a2 2 0 0 0-2 2v11a2 2 0 0 0 2 2h6.5M3 9.5h17M7.5 2.8v4M15.5 2.8v4${round(17.5, 17.5, 4.2)}M17.5 15.4v2.1l1.5 1`,
      color,
      1.7,
    ) + [7, 11.5].flatMap(x => [13, 16.5].map(y => dot(x, y, 1, color))).join(''),
  undefined,
  'room',
);

export const IconSelectedCheck = drawing(12, 9, color => line('M1.5 4.8l3 2.7 6-6', color, 2), '#1ECC78');

/**
 * The sheet at the back is left open where the front one, which starts at 6.5, lies over it.
 */
const Copy = drawing(
  20,
  24,
  color =>
    line('M13 3.5V3a2 2 0 0 0-2-2H3a2 2 0 0 0-2 2v13a2 2 0 0 0 2 2h2.5', color, 2) +
    line(box(6.5, 5.5, 12.5, 17, 2), color, 2),
  '#7A8CB4',
);
/**
 * The caller's props are spread last and replace the default width and height, even when one is
 * passed as undefined.
 */
export const IconCopy = (props: DrawingProps) => Copy({ width: 8, height: 16, ...props });
