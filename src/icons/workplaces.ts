import { drawing } from './drawing';
import { line, round, shape } from './shapes';

const green = '#1ECC78';

export const IconShop = drawing(
  20,
  25,
  color =>
    line(
      'M2 23V4a1.5 1.5 0 0 1 1.5-1.5h7A1.5 1.5 0 0 1 12 4v19M12 10h4.5A1.5 1.5 0 0 1 18 11.5V23M1 23h18M5.5 7h3M5.5 11.5h3M5.5 16h3M15 14.5v.01M15 18.5v.01',
      color,
      1.8,
    ),
  green,
);
export const IconArrowRight = drawing(
  30,
  30,
  // Drawn in the opposite direction to the circle, the arrow is cut out.
  color =>
    shape(
      'M15 1a14 14 0 1 1 0 28a14 14 0 1 1 0-28zM16.2 9.3a1.3 1.3 0 0 0-1.8 1.8l2.6 2.6H9a1.3 1.3 0 0 0 0 2.6h8l-2.6 2.6a1.3 1.3 0 0 0 1.8 1.8l4.9-4.8a1.3 1.3 0 0 0 0-1.8z',
      color,
    ),
  green,
);
export const IconUsers = drawing(16, 15, () =>
  line(
    `${round(6, 4.5, 2.8)}M1.2 13.5c0-2.8 1.8-4.3 4.8-4.3s4.8 1.5 4.8 4.3M11 2a2.8 2.8 0 0 1 0 5M12.5 9.6c1.5.5 2.3 1.9 2.3 3.9`,
    '#8793B4',
    1.4,
  ),
);
