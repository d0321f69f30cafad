import { theme } from '@/theme';
import { paint } from '@/theme/palette';
import { drawing } from './drawing';
import { box, dot, line, round } from './shapes';

const TICK = 'M7.5 12.5l3 3 6-6.5';

/** Whether somebody works in a shift. */
export const IconTaken = drawing(
  24,
  24,
  color => dot(12, 12, 12, color) + line(TICK, paint.white, 2),
  theme.colorPrimary,
);
export const IconNotTaken = drawing(
  24,
  24,
  color => line(round(12, 12, 11), color, 2),
  theme.colorSecondaryLight,
);
/** It can't be changed. */
export const IconTakenForGood = drawing(
  24,
  24,
  color => dot(12, 12, 12, theme.colorNeutral10) + line(TICK, color, 2),
  theme.colorNeutral60,
);

export const IconTrash = drawing(
  26,
  26,
  color => line(`M5 7.5h16M10 7.5V5h6v2.5M11 12v6.5M15 12v6.5${box(7, 7.5, 12, 14.5, 2)}`, color, 1.8),
  paint.ink,
);
