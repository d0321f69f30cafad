import { theme } from '@/theme';
import { paint } from '@/theme/palette';
import { drawing } from './drawing';
import { dot, line, round } from './shapes';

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
