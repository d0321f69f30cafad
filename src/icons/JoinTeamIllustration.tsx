/*
 * Composes two people, a letter and a plus sign into one scene. The height follows the width at
 * 213 to 331, so the default width of 323 gives about 208.
 */
import { paint } from '@/theme/palette';
import { drawing } from './drawing';
import { hand, person } from './people';
import { dot, line, place, rect, shape } from './shapes';

const letter =
  rect(0, 0, 92, 64, 10, paint.white) +
  shape('M2 4a10 10 0 0 1 8-4h72a10 10 0 0 1 8 4L52 36a10 10 0 0 1-12 0z', paint.brand);

const newColleague = dot(0, 0, 24, paint.white) + line('M0-9v18M-9 0h18', paint.brand);

/**
 * The hand comes after the letter, so that it lies on top of it.
 */
const Picture = drawing(
  331,
  213,
  () =>
    rect(0, 0, 331, 213, 20, paint.pale) +
    person('chi', 262, 92, [-54, 104], [-70, 74]) +
    person('binh', 66, 84, [54, 104], [80, 74]) +
    place(124, 98, letter, { turn: -6 }) +
    hand('binh', [146, 160]) +
    place(166, 52, newColleague),
);

/** A manager hands over an invitation. */
export const JoinTeamIllustration = ({ width = 323 }: { readonly width?: number }) => (
  <Picture width={width} height={(width * 213) / 331} />
);
