import { theme } from '@/theme';
import { drawing } from './drawing';
import { line } from './shapes';
import { symbol } from './symbol';

export const IconRowChevron = drawing(8, 16, color => line('M1.5 3l5 5-5 5', color, 2), '#7A8CB4');
export const IconClose = drawing(
  20,
  20,
  color => line('M4 4l12 12M16 4L4 16', color, 2),
  theme.colorNeutral40,
);
export const IconPlus = drawing(20, 20, color => line('M10 3v14M3 10h14', color, 2.4), '#fff', 'shrunk');
export const IconChevronDown = drawing(
  16,
  8,
  color => line('M2 1.5l6 5 6-5', color, 2),
  theme.colorSecondaryLight,
  'room',
);
export const IconInfoBubble = drawing(
  16,
  16,
  color => line('M12.7 10.5A6 6 0 1 0 10.5 12.7L14 14zM7.5 7.2v3.2M7.5 4.7v.01', color, 1.4),
  '#FF0E39',
);
export const IconTrash = symbol('M4 6.5h16M9 6.5V4h6v2.5M6 6.5l1 14h10l1-14M10 10.5v6M14 10.5v6');
