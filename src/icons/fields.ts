import { drawing } from './drawing';
import { dot, line, place, rect, shape } from './shapes';

/** Icons at the left of form rows. */
const pale = '#DCE7F9';

export const IconButtonField = drawing(
  24,
  24,
  color => [3, 13].map(x => rect(x, 3, 8, 8, 2.5, color) + rect(x, 13, 8, 8, 2.5, color)).join(''),
  pale,
);
export const IconTextField = drawing(
  24,
  24,
  color =>
    shape('M12 2.5a9.5 9.5 0 1 1-4.7 17.8l-3.6 1.1a1 1 0 0 1-1.2-1.2l1.2-3.5A9.5 9.5 0 0 1 12 2.5z', color) +
    [7.5, 12, 16.5].map(x => dot(x, 12, 1.4, 'white')).join(''),
  pale,
);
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
