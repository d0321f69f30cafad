/*
 * Draws a row of three dots and a pair of people, each with its own colour.
 */
import { drawing } from './drawing';
import { dot, line, round } from './shapes';

/**
 * With radius 2.5, the outer dots exactly touch both edges of the width of 27.
 */
export const IconApprovalMore = drawing(
  27,
  5,
  color => [2.5, 13.5, 24.5].map(x => dot(x, 2.5, 2.5, color)).join(''),
  '#1ECC78',
  'room',
);
export const IconApprovalInfo = drawing(
  24,
  23,
  color =>
    line(
      `${round(9, 7, 4.2)}M1.5 20.5c0-4.2 2.8-6.7 7.5-6.7s7.5 2.5 7.5 6.7M16 3.2a4.2 4.2 0 0 1 0 7.6M19 14.6c2.2.9 3.5 2.9 3.5 5.9`,
      color,
      1.8,
    ),
  '#303E65',
  'room',
);
