/*
 * Draws icons for lists and their controls. Those with the frame `room` keep their scale when a
 * size is passed, while the others grow with it. Default colours from the theme are read once,
 * when the module loads, so a later change of `theme.colorActive` wouldn't reach them.
 */
import { theme } from '@/theme';
import { drawing } from './drawing';
import { line, rect, round, shape } from './shapes';

/** Icons in and around the rows of lists and choosers. */

const slate = '#344268';

export const IconSearch = drawing(
  20,
  20,
  color => line(`${round(8.7, 8.7, 6.2)}M13.3 13.3l4.2 4.2`, color, 2),
  '#B3C0E0',
  'room',
);

/**
 * Each line stops 1 unit before its knob and goes on 1 unit after it: the knob at 11 spans 9.2 to
 * 12.8, between 8.2 and 13.8. Moving a knob means moving both ends.
 */
const sliders = `M1.5 3.5h6.7M13.8 3.5h2.7${round(11, 3.5, 1.8)}M1.5 9h1.7M8.8 9h7.7${round(6, 9, 1.8)}M1.5 14.5h6.7M13.8 14.5h2.7${round(11, 14.5, 1.8)}`;
export const IconFilter = drawing(18, 18, color => line(sliders, color, 1.6), slate);
/**
 * Has its own larger sliders and fixed colours, so `color` does nothing here.
 */
export const IconFilterButton = drawing(
  40,
  40,
  () =>
    rect(0, 0, 40, 40, 8, '#DCE7F9') +
    line(
      `M11 13.5h7.5M26.5 13.5H29${round(22.5, 13.5, 2.2)}M11 20h2.5M21.5 20H29${round(17.5, 20, 2.2)}M11 26.5h7.5M26.5 26.5H29${round(22.5, 26.5, 2.2)}`,
      slate,
      1.8,
    ),
);

export const IconListSelected = drawing(
  20,
  14,
  color => line('M2 7l5.2 5L18 2', color, 2.6),
  theme.colorActive,
  'room',
);
export const IconPhoneCall = drawing(
  20,
  20,
  color =>
    shape(
      'M3.2 1.9l2-.4a1.6 1.6 0 0 1 1.8.9l1.3 3a1.6 1.6 0 0 1-.4 1.8L6.5 8.4a11 11 0 0 0 5.1 5.1l1.2-1.4a1.6 1.6 0 0 1 1.8-.4l3 1.3a1.6 1.6 0 0 1 .9 1.8l-.4 2a1.6 1.6 0 0 1-1.6 1.3C8.3 18.1 1.9 11.7 1.9 3.5A1.6 1.6 0 0 1 3.2 1.9z',
      color,
    ),
  theme.colorActive,
  'room',
);
/**
 * The clock's circle is left open at the lower right, where the pencil lies.
 */
export const IconEditClockTime = drawing(
  22,
  16,
  color =>
    line('M13.7 5.2A6.5 6.5 0 1 0 9.5 14.2M7.5 4.5V8l2 1.5', color, 1.6) +
    line('M11.8 14.3l.6-2.7 6-6a1.48 1.48 0 0 1 2.1 2.1l-6 6z', color, 1.5),
  '#1ECC78',
);
