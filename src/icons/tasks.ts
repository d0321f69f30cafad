import { theme } from '@/theme';
import { paint } from '@/theme/palette';
import { drawing } from './drawing';
import { box, line, rect, round } from './shapes';

/** How a task stands that somebody has to approve, as large as a check box. */
const state = (sign: string, ownColor: string) =>
  drawing(26, 26, color => rect(0, 0, 26, 26, 4, color) + line(sign, paint.white, 2.2), ownColor);

export const IconTaskPending = state(
  'M8 6h10M8 20h10M9 6c0 4 8 4.5 8 7s-8 3-8 7M17 6c0 4-8 4.5-8 7s8 3 8 7',
  theme.colorSecondary,
);
export const IconTaskRequestChanges = state(
  'M18.5 10.5A6.3 6.3 0 1 0 19 15M19 6.5v4.3h-4.3',
  theme.colorPending,
);
export const IconTaskDenied = state('M8.5 8.5l9 9M17.5 8.5l-9 9', theme.colorError);

export const IconSubTask = drawing(
  16,
  16,
  color => line(`${box(9.5, 2, 5, 4, 1)}${box(9.5, 10, 5, 4, 1)}M2 4h7.5M5 4v8h4.5`, color, 1.4),
  theme.colorNeutral60,
);
export const IconTaskRepeat = drawing(
  16,
  16,
  color => line('M3 7.5V6a2 2 0 0 1 2-2h8M11 2l2 2-2 2M13 8.5V10a2 2 0 0 1-2 2H3M5 14l-2-2 2-2', color, 1.5),
  theme.colorActive,
);
export const IconViewList = drawing(24, 24, color =>
  line(`M9.5 6H20M9.5 12H20M9.5 18H20${[6, 12, 18].map(y => round(5, y, 0.6)).join('')}`, color, 2),
);
export const IconViewBoard = drawing(24, 24, color =>
  line(`${box(3.5, 4, 4.5, 16, 1.2)}${box(9.8, 4, 4.5, 11, 1.2)}${box(16, 4, 4.5, 7, 1.2)}`, color, 1.8),
);
export const IconCommentCount = drawing(
  16,
  16,
  color =>
    line(
      'M3 2.5h10a1 1 0 0 1 1 1v7a1 1 0 0 1-1 1H7.5L4.5 14v-2.5H3a1 1 0 0 1-1-1v-7a1 1 0 0 1 1-1z',
      color,
      1.4,
    ),
  theme.colorNeutral60,
);
export const IconTaskShare = drawing(24, 24, color =>
  line(
    `${round(6, 12, 2.6)}${round(17.5, 5.5, 2.6)}${round(17.5, 18.5, 2.6)}M8.3 10.7l6.9-3.9M8.3 13.3l6.9 3.9`,
    color,
    1.8,
  ),
);
