/*
 * Draws the controls of the schedule and the pictures for empty lists. The pictures are layered: a
 * hatched block at the back, white paper over it, then ink lines and signs. Typing two of the
 * drawings as a plain `FunctionComponent` makes TypeScript refuse props such as a colour on them.
 */
import type { FunctionComponent } from 'react';
import { paint } from '@/theme/palette';
import { drawing } from './drawing';
import { corners, pencilled } from './pencil';
import { box, dot, line, rect, shape } from './shapes';

const greys = { chevron: '#8793B4', mark: '#A3B0D6', calendar: '#B3C0E0' };
const green = '#1ECC78';

export const IconChevronLeftSmall = drawing(
  9,
  16,
  color => line('M7.5 1.5L1.5 8l6 6.5', color, 1.6),
  greys.chevron,
  'room',
);
export const IconChevronRightSmall = drawing(
  9,
  16,
  color => line('M1.5 1.5l6 6.5-6 6.5', color, 1.6),
  greys.chevron,
  'room',
);
/**
 * The shaft, the end and the tip are separate shapes, and the gaps between them show the parts
 * without a second colour.
 */
export const IconPencilGreen = drawing(
  18,
  18,
  color =>
    shape('M10.6 4.2l3.2 3.2-7.6 7.6-3.2-3.2z', color) +
    shape('M11.6 3.2l1.3-1.3a1.4 1.4 0 0 1 2 0l1.2 1.2a1.4 1.4 0 0 1 0 2l-1.3 1.3z', color) +
    shape('M2.4 12.8l2.8 2.8-3.4.9a.3.3 0 0 1-.4-.4z', color),
  green,
  'room',
);
export const IconCalendarOutline = drawing(
  24,
  24,
  color => line(`${box(3.5, 5, 17, 15.5, 3)}M3.5 10h17M8 3v4M16 3v4`, color, 1.8),
  greys.calendar,
  'room',
);

/** These two always look the same. */
export const IconMenuSquare: FunctionComponent = drawing(
  30,
  30,
  () => rect(0, 0, 30, 30, 10, '#E4ECFF') + line('M9 10h12M9 15h12M9 20h12', paint.ink, 2),
);
/**
 * The hatched block is larger than the paper, so its strokes show as a border, 6 wide at the left
 * and 4 at the right.
 */
export const EmptyEventsIllustration: FunctionComponent = drawing(
  100,
  100,
  () =>
    pencilled(corners(16, 22, 68, 62), '#D4F5E5', paint.green) +
    rect(22, 26, 58, 52, 6, paint.white) +
    rect(22, 26, 58, 14, 6, paint.green) +
    line(`${box(22, 26, 58, 52, 6)}M36 20v10M66 20v10`, paint.ink, 2) +
    line('M42 54l18 14M60 54L42 68', greys.mark, 3),
);

/**
 * The second row has two days, because a third at 58, 62 would run into the clock. The white disc
 * of radius 14 leaves a ring 2 wide around the green one.
 */
export const EmptyScheduleIllustration = drawing(
  100,
  100,
  () =>
    pencilled(corners(14, 20, 66, 62), '#E4ECFF', greys.calendar) +
    rect(20, 26, 58, 52, 6, paint.white) +
    line(`${box(20, 26, 58, 52, 6)}M20 40h58M34 20v12M64 20v12`, paint.ink, 2) +
    [30, 44, 58].map(x => rect(x, 48, 9, 8, 2, '#A5EBC9')).join('') +
    [30, 44].map(x => rect(x, 62, 9, 8, 2, greys.mark)).join('') +
    dot(74, 74, 14, paint.white) +
    dot(74, 74, 12, green) +
    line('M74 67v7l5 3', paint.white, 2.4),
);
