/*
 * Two 26 by 26 checkboxes, green by default, where `color` changes the box but not the white tick.
 */
import { paint } from '@/theme/palette';
import { drawing } from './drawing';
import { box, line, rect } from './shapes';

const green = '#1ECC78';

export const IconCheckboxChecked = drawing(
  26,
  26,
  color => rect(0, 0, 26, 26, 4, color) + line('M7 13.5l4.3 4.3L19.5 9', paint.white, 2.8),
  green,
);
/**
 * The outline starts at 0.5 and is 25 wide, so its stroke of 1 reaches exactly from 0 to 26
 * without being cut off.
 */
export const IconCheckboxUnchecked = drawing(
  26,
  26,
  color => line(box(0.5, 0.5, 25, 25, 3.5), color, 1),
  green,
);
