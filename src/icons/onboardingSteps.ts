/*
 * Draws the signs of the onboarding steps on discs of radius 15, which fill their square of 30.
 * `step` paints the disc first and then one white path, so a sign is a single string whose parts
 * each start with M. The drawing functions take no colour, so the colours are settled here.
 */
import { paint } from '@/theme/palette';
import { drawing } from './drawing';
import { box, dot, line, round } from './shapes';

const green = '#1ECC78';

/**
 * Reverses the colours of `step`: the sign is green and the disc pale, with a thicker line of 2.4.
 */
export const IconStepDone = drawing(
  30,
  30,
  () => dot(15, 15, 15, '#E4ECFF') + line('M9.5 15.5l4 4 7.5-8.5', green, 2.4),
);

/** A step that hasn't been done yet. */
const step = (path: string) => drawing(30, 30, () => dot(15, 15, 15, green) + line(path, paint.white, 1.6));

export const IconStepAddEmployee = step(
  `${round(13, 11, 3)}M7.5 21.5c0-3.2 2.2-5 5.5-5 1.5 0 2.8.4 3.7 1M20.5 16v5.5M17.75 18.75h5.5`,
);
export const IconStepCreateShifts = step(
  `${box(8, 9, 14, 13, 2)}M12 7.2v3.5M18 7.2v3.5M15 13.2v5M12.5 15.7h5`,
);
export const IconStepBrowseRequests = step(
  'M16.5 7.5H11a1.5 1.5 0 0 0-1.5 1.5v12a1.5 1.5 0 0 0 1.5 1.5h8a1.5 1.5 0 0 0 1.5-1.5v-9.5zM16.5 7.5v4h4M12.5 15.5h5M12.5 18.7h3',
);
/**
 * The calendar's outline runs from 22, 13 round to 13.5, 22 and stays open at the lower right,
 * where the clock sits.
 */
export const IconStepScheduleDemo = step(
  `M22 13v-2a2 2 0 0 0-2-2H10a2 2 0 0 0-2 2v9a2 2 0 0 0 2 2h3.5M12 7.2v3.5M18 7.2v3.5M11.5 14h.01M15 14h.01M11.5 17.5h.01${round(19, 19, 4)}M19 17v2l1.2.8`,
);
export const IconStepCreateProject = step(
  `M10.5 7.5h9M9 10.7h12M13.5 22H10a2 2 0 0 1-2-2v-4a2 2 0 0 1 2-2h3.5${round(18.5, 18.5, 4)}M18.5 16.5v2l1.2.8`,
);
export const IconStepAssignTask = step(`${round(15, 11.5, 3.5)}M8.5 22c0-3.5 2.5-5.5 6.5-5.5s6.5 2 6.5 5.5`);
export const IconStepCompleteTask = step(
  `${box(8.5, 8, 13, 14, 2)}M11 12.5l1.2 1.2 2-2.2M17 12.5h1.8M11 17.7l1.2 1.2 2-2.2M17 17.7h1.8`,
);
export const IconStepOkr = step(`${box(9, 7.5, 12, 15, 2)}M12 11.5h6M12 15h6M12 18.5h6`);
/**
 * Both arcs are open at the upper right, where the arrow comes in.
 */
export const IconStepGoal = step(
  'M21.5 13.5a7 7 0 1 1-5-5M18 14.5a3.2 3.2 0 1 1-2.5-2.5M14.8 15.2L22 8M19.5 7.5V10.5h3',
);
export const IconStepResults = step(`${box(8, 8, 14, 14, 2)}M12 18.5v-3M15 18.5v-7M18 18.5v-5`);
