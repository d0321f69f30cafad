/*
 * Draws a coin on a pale tile, with its rim and sign in one path; the tile's colour is fixed.
 */
import { drawing } from './drawing';
import { line, rect, round } from './shapes';

export const IconLoanCoin = drawing(
  28,
  28,
  color =>
    rect(0, 0, 28, 28, 8, '#E4ECFF') +
    line(
      `${round(14, 14, 8)}M16.8 11.2c-.5-.9-1.5-1.4-2.8-1.4-1.6 0-2.8.8-2.8 2.1 0 2.9 5.7 1.3 5.7 4.2 0 1.3-1.2 2.1-2.9 2.1-1.4 0-2.5-.5-3-1.5M14 8.4v11.2`,
      color,
      1.5,
    ),
  '#596584',
);
