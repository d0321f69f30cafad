import { paint } from '@/theme/palette';
import { drawing, type Frame } from './drawing';
import { box, line, rect } from './shapes';

const green = '#1ECC78';

const checked = (size: number, tick: string, width: number, frame?: Frame) =>
  drawing(
    size,
    size,
    color => rect(0, 0, size, size, 4, color) + line(tick, paint.white, width),
    green,
    frame,
  );
const unchecked = (size: number, frame?: Frame) =>
  drawing(size, size, color => line(box(0.5, 0.5, size - 1, size - 1, 3.5), color, 1), green, frame);

export const IconCheckboxChecked = checked(26, 'M7 13.5l4.3 4.3L19.5 9', 2.8);
export const IconCheckboxUnchecked = unchecked(26);

/** For the rows of task lists. */
export const IconCheckboxCheckedSmall = checked(16, 'M4.5 8.3L7 10.8l4.8-5.2', 1.8, 'room');
export const IconCheckboxUncheckedSmall = unchecked(16, 'room');
