/*
 * Puts together three pictures from people, shapes and corner marks, painted from back to front.
 * The two framed scenes share a canvas of 160 by 120 and the marks from `frame`, which come last
 * so that nothing covers them.
 */
import { paint } from '@/theme/palette';
import { drawing } from './drawing';
import { hand, person } from './people';
import { box, dot, line, place, rect, words } from './shapes';

/**
 * Centred on 0, 0, so `place` can set it down by its middle.
 */
const coin = dot(0, 0, 13, paint.gold) + dot(0, 0, 9, paint.sun) + line('M0-4v8', paint.white, 3);

/** Somebody on the phone, about money. */
export const SalaryAdvanceContactIllustration = drawing(
  95,
  120,
  () =>
    dot(47, 60, 46, paint.pale) +
    place(
      44,
      52,
      person('chi', 0, 0, [58, 96], [36, 18]) + rect(24, -12, 12, 34, 5, paint.ink) + hand('chi', [36, 18]),
      { scale: 0.62 },
    ) +
    place(80, 22, coin),
);

/** The corners of the frame that a photo has to fill. */
const frame = (x: number, y: number, width: number, height: number) =>
  line(
    `M${x} ${y + 14}v-14h14M${x + width - 14} ${y}h14v14M${x + width} ${y + height - 14}v14h-14M${x + 14} ${y + height}h-14v-14`,
    paint.brand,
    4,
  );

/**
 * The elbow and the hand are relative to the head, so the hand lands at 52 + 140 = 192, below the
 * canvas, and no arm shows.
 */
export const FaceInFrame = drawing(
  160,
  120,
  () =>
    rect(0, 0, 160, 120, 12, paint.pale) +
    person('an', 80, 52, [-40, 120], [-40, 140]) +
    frame(34, 10, 92, 100),
);

/**
 * The marks stand 12 outside the card on all sides, as in 26 - 14.
 */
export const CardInFrame = drawing(
  160,
  120,
  () =>
    rect(0, 0, 160, 120, 12, paint.pale) +
    rect(26, 26, 108, 68, 8, paint.white) +
    line(box(26, 26, 108, 68, 8), paint.brandSoft, 2) +
    rect(34, 40, 32, 40, 4, paint.greenSoft) +
    dot(50, 54, 8, paint.peach) +
    line('M40 76a10 9 0 0 1 20 0', paint.green, 8) +
    words(76, 40, [48, 36, 44]) +
    frame(14, 14, 132, 92),
);
