import { drawing } from './drawing';
import { dot, line, place, rect, shape } from './shapes';
import { symbol } from './symbol';

/** At the end of form rows that open a chooser. */
export const IconFieldChevron = symbol('M9.5 5l7 7-7 7');

const pale = '#DCE7F9';

export const IconStamp = drawing(
  25,
  24,
  color =>
    place(
      13.5,
      11,
      dot(0, -6.2, 4, color) +
        shape('M-2-4h4c0 3 .8 4.5 2.5 6h-9c1.7-1.5 2.5-3 2.5-6z', color) +
        rect(-8, 1.5, 16, 4.6, 2, color) +
        line('M-7 9.2h14', color, 2.2),
      { turn: 20 },
    ),
  pale,
);
export const IconSelectArrow = drawing(24, 12, color => line('M4 2.5l8 7 8-7', color, 2.6), '#B3C0E0');
export const IconLink = drawing(
  25,
  24,
  color =>
    line(
      'M10.5 14a4.5 4.5 0 0 0 6.4 0l4-4a4.53 4.53 0 0 0-6.4-6.4l-1.5 1.5M14.5 10a4.5 4.5 0 0 0-6.4 0l-4 4a4.53 4.53 0 0 0 6.4 6.4l1.5-1.5',
      color,
      2.6,
    ),
  pale,
);
export const IconSelectEmployee = drawing(
  24,
  20,
  color =>
    `<g opacity=".7">${[5, 19].map(x => dot(x, 6, 2.6, color)).join('')}${shape('M1 15.5c0-4 1.5-5.5 4-5.5h14c2.5 0 4 1.5 4 5.5a1 1 0 0 1-1 1H2a1 1 0 0 1-1-1z', color)}</g>` +
    dot(12, 5.5, 3.8, color) +
    shape(
      'M12 10.5c4 0 6.5 2.5 6.5 7a1.5 1.5 0 0 1-1.5 1.5H7a1.5 1.5 0 0 1-1.5-1.5c0-4.5 2.5-7 6.5-7z',
      color,
    ),
  pale,
);
