/*
 * Draws a white tick on a disc that fills its square of 25.
 */
import { paint } from '@/theme/palette';
import { drawing } from './drawing';
import { dot, line } from './shapes';

export const IconPhoneValid = drawing(
  25,
  25,
  color => dot(12.5, 12.5, 12.5, color) + line('M7.5 13l3.5 3.5 6.5-7.5', paint.white, 2.4),
  '#1975FF',
);
