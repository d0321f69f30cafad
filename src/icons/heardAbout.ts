/*
 * Draws seven answer icons as red strokes on a pink circle, with colours that `color` can't
 * change. The circle is 30 wide and enlarged by 4 / 3 to 40, which just fills the view box of 30 +
 * 10. The paths are therefore written for a 30 by 30 area and grow with the circle.
 */
import { drawing } from './drawing';
import { dot, line, place, round } from './shapes';

/** Answers to "How did you hear about us?": an icon on a pink circle. */
const sign = (path: string, width = 1.5) =>
  drawing(
    30,
    30,
    () => place(0, 0, dot(15, 15, 15, '#FFCFD7') + line(path, '#FF0E39', width), { scale: 4 / 3 }),
    undefined,
    'room',
    10,
  );

export const IconHeardUsedBefore = sign(
  'M18.5 11V8.5A1.5 1.5 0 0 0 17 7h-7a1.5 1.5 0 0 0-1.5 1.5v13A1.5 1.5 0 0 0 10 23h3M11.5 12.3q2-1.8 4 0M13.5 15h.01M17 22v-5.5a1.2 1.2 0 0 1 2.4 0V19l2 .5a1.3 1.3 0 0 1 1 1.3V23',
);
export const IconHeardFriend = sign(
  `${round(12, 11.5, 3)}M6.5 21.5c0-3 2-5 5.5-5s5.5 2 5.5 5M17.5 8.7a3 3 0 0 1 0 5.6M19.7 17c2.3.6 3.8 2.2 3.8 4.5`,
);
/**
 * Four scallops of 4.25 lead back from x = 23.5 to 6.5, and z draws the left slope of the awning.
 */
export const IconHeardBusiness = sign(
  `M8 8h14l1.5 4.5a2.1 2.1 0 0 1-4.25 0 2.1 2.1 0 0 1-4.25 0 2.1 2.1 0 0 1-4.25 0 2.1 2.1 0 0 1-4.25 0zM8.5 15v4.5h13V15${round(11.5, 21.8, 1)}${round(18.5, 21.8, 1)}`,
);
export const IconHeardSearch = sign(
  `${round(15, 15, 7.5)}M7.5 15h15M15 7.5c-4 4.5-4 10.5 0 15M15 7.5c4 4.5 4 10.5 0 15`,
);
export const IconHeardReviewBlog = sign(
  'M10 7.5h10a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2h-4.5L12 22.5v-3h-2a2 2 0 0 1-2-2v-8a2 2 0 0 1 2-2zM11.5 11.5h7M11.5 15h4',
);
export const IconHeardAd = sign(
  'M11.5 9.2v11.6a.8.8 0 0 0 1.2.7l9-5.8a.8.8 0 0 0 0-1.4l-9-5.8a.8.8 0 0 0-1.2.7z',
);
/**
 * The segments are only 0.01 long and show through the width of the stroke, hence 3 instead of
 * 1.5.
 */
export const IconHeardOther = sign('M9 15h.01M15 15h.01M21 15h.01', 3);
