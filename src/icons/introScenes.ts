/*
 * Composes seven scenes of 360 by 300 and the hill that goes in front of them. `scene` takes a
 * finished string, so all the markup is put together once, when the module loads, and rendering
 * only wraps it. Helpers and shared pieces must therefore be defined above the scene that uses
 * them. Within a scene, later terms cover earlier ones.
 */
import { paint } from '@/theme/palette';
import { drawing } from './drawing';
import { hand, person, pin } from './people';
import { badge, dot, line, place, rect, shape, tick, words } from './shapes';

/** The bottom of a scene is hidden by the hill on which the people stand. */
const scene = (content: string) => drawing(360, 300, () => content);
/**
 * The curve starts and ends at y = 30. Its control point at -22 lifts the middle to 30 / 2 - 22 /
 * 2 = 4, so the crest stays inside the 32 units.
 */
export const Hill = drawing(360, 32, () => shape('M0 30Q180-22 360 30V32H0z', paint.brand));

/**
 * Like the next three signs, drawn around 0, 0, because `badge` receives the place separately.
 */
const wifi = line('M-14-3q14-13 28 0M-7 5q7-6 14 0', paint.brand) + dot(0, 12, 3.5, paint.brand);
const position =
  shape('M0 17c-8-9-13-15-13-21a13 13 0 0 1 26 0c0 6-5 12-13 21z', paint.rose) + dot(0, -4, 5, paint.white);
const qrCode = line(
  'M-11-11h7v7h-7zM4-11h7v7h-7zM-11 4h7v7h-7zM5 5v.01M11 11v.01M11 4v.01M4 11v.01',
  paint.ink,
  4,
);
/**
 * The second arrow is the first with all coordinates negated, a half turn around 0, 0.
 */
const again = line('M11-5a12 12 0 0 0-22 0M-11 5a12 12 0 0 0 22 0M11-13v8h-8M-11 13v-8h8', paint.brand);

/**
 * The phone reaches down to 30 + 290 = 320, past the scene's 300, so its lower corners are never
 * seen. The screen is inset by 8 on the left, top and right.
 */
export const ClockInScene = scene(
  rect(166, 30, 124, 290, 24, paint.ink) +
    rect(174, 38, 108, 290, 17, paint.white) +
    rect(204, 56, 48, 8, 4, paint.grey) +
    dot(228, 128, 42, paint.greenSoft) +
    dot(228, 128, 31, paint.green) +
    tick(227, 128, paint.white, 1.5) +
    words(204, 196, [56, 36]) +
    person('an', 84, 128, [58, 112], [100, 76]) +
    badge(130, 60, wifi) +
    badge(318, 84, position) +
    badge(322, 164, qrCode),
);

/**
 * Start, width and colour of each bar. The position in the list gives the row, 36 apart: y = 102,
 * 138, 174 and 210.
 */
const shifts = [
  [106, 70, paint.blue],
  [152, 78, paint.peach],
  [84, 68, paint.green],
  [126, 62, paint.rose],
] as const;

/**
 * The person stands on the right, so both points have a negative x and reach back to the calendar:
 * 296 - 98 = 198.
 */
export const ScheduleScene = scene(
  rect(34, 46, 212, 220, 16, paint.white) +
    shape('M34 62a16 16 0 0 1 16-16h180a16 16 0 0 1 16 16v24H34z', paint.brand) +
    line('M84 36v18M196 36v18', paint.ink, 8) +
    line('M106 102v142M152 102v142M198 102v142', paint.pale, 3) +
    shifts
      .map(
        ([x, width, color], row) =>
          dot(60, 112 + row * 36, 10, paint.grey) + rect(x, 102 + row * 36, width, 20, 10, color),
      )
      .join('') +
    person('chi', 296, 134, [-56, 112], [-98, 90]) +
    badge(302, 62, again),
);

/**
 * Runs to y = 320, below the visible scene, to look as if it went on.
 */
const column = (x: number, color: string) =>
  rect(x, 40, 98, 280, 14, paint.white) + rect(x + 14, 54, 44, 8, 4, color);
/**
 * The x is fixed to the first column: 130 + 12 = 142, and the width of 74 leaves 12 on the right
 * too. Moving the column means changing this as well.
 */
const openTask = (y: number, widths: readonly number[]) =>
  rect(142, y, 74, 50, 10, paint.pale) + words(154, y + 13, widths);
/**
 * Fixed to the second column in the same way, 236 + 12 = 248. Dot and tick lie at y + 25, the
 * middle of the 50 high card.
 */
const doneTask = (y: number) =>
  rect(248, y, 74, 50, 10, paint.greenSoft) +
  dot(267, y + 25, 11, paint.green) +
  tick(267, y + 25, paint.white, 0.7) +
  rect(285, y + 21, 28, 8, 4, paint.white);

/**
 * The tilted card comes after both columns and their cards, since it lies across the gap between
 * them.
 */
export const TasksScene = scene(
  column(130, paint.blue) +
    column(236, paint.green) +
    openTask(74, [46, 30]) +
    openTask(134, [34, 50]) +
    doneTask(74) +
    doneTask(134) +
    place(172, 194, rect(0, 0, 82, 54, 10, paint.sun) + words(16, 15, [50, 30], paint.white), { turn: -8 }) +
    person('binh', 68, 130, [62, 112], [106, 82]),
);

const wage = (y: number, width: number) =>
  rect(162, y, width, 8, 4, paint.grey) + rect(248, y, 28, 8, 4, paint.brandSoft);
/**
 * Stacked upwards in steps of 14, from y = 270 to 270 - 5 * 14 = 200. The middle of the stack, 288
 * + 28 = 316, is also that of the large coin above it.
 */
const coins = [0, 1, 2, 3, 4, 5]
  .map(n => rect(288, 270 - n * 14, 56, 12, 6, n % 2 ? paint.sun : paint.gold))
  .join('');

/**
 * The hand comes after the banknote so that it lies on top of it. Its place is the person's plus
 * the last point: 78 + 90 = 168 and 128 + 92 = 220. Moving the person means working it out again.
 */
export const PayScene = scene(
  rect(144, 30, 150, 290, 14, paint.white) +
    rect(162, 50, 60, 10, 5, paint.brand) +
    wage(80, 54) +
    wage(104, 40) +
    wage(128, 62) +
    rect(162, 152, 114, 32, 10, paint.greenSoft) +
    rect(176, 164, 36, 8, 4, paint.green) +
    rect(236, 164, 28, 8, 4, paint.green) +
    coins +
    dot(316, 166, 24, paint.sun) +
    line('M316 157v18', paint.white, 6) +
    person('an', 78, 128, [56, 112], [90, 92]) +
    place(
      152,
      212,
      rect(0, -14, 90, 50, 8, paint.green) +
        dot(45, 11, 13, paint.greenSoft) +
        line('M14 11h.01M76 11h.01', paint.greenSoft, 8),
      { turn: -12 },
    ) +
    hand('an', [168, 220]),
);

/**
 * The order makes the folder hold its papers: the back first, then the two tilted sheets, then the
 * blue front, which covers what lies below its edge at y = 158.
 */
export const DocumentsScene = scene(
  shape('M130 132a14 14 0 0 1 14-14h44l16 18h100a14 14 0 0 1 14 14v150H130z', paint.brand) +
    place(146, 58, rect(0, 0, 74, 110, 10, paint.white) + words(14, 18, [46, 34, 46]), { turn: -8 }) +
    place(
      236,
      46,
      rect(0, 0, 74, 120, 10, paint.white) +
        rect(14, 16, 46, 30, 6, paint.brandSoft) +
        words(14, 58, [46, 30]),
      { turn: 8 },
    ) +
    shape('M116 172a14 14 0 0 1 14-14h188a14 14 0 0 1 14 16l-14 136H130z', paint.blue) +
    dot(224, 212, 25, paint.white) +
    tick(223, 212, paint.brand, 1.4) +
    person('chi', 66, 132, [58, 108], [90, 78]),
);

/**
 * Drawn from 0, 0 and 112 wide, which leaves 12 on both sides of the 136 wide card it's placed on.
 */
const photo =
  rect(0, 0, 112, 50, 8, paint.brandSoft) +
  shape('M0 40l26-22 20 16 16-12 34 28H8a8 8 0 0 1-8-8z', paint.blue) +
  dot(92, 15, 7, paint.sun);
/**
 * The handle comes first, so that the body covers its upper end.
 */
const megaphone =
  line('M10 8l6 28', paint.ink, 12) +
  shape(
    'M-6-14h24l36-22a6 6 0 0 1 8 6v60a6 6 0 0 1-8 6l-36-22H-6a8 8 0 0 1-8-8v-12a8 8 0 0 1 8-8z',
    paint.rose,
  ) +
  line('M76-16l12-7M80 0h14M76 16l12 7', paint.ink);

/**
 * The megaphone is drawn over the person and the hand over the megaphone, which makes it look
 * held.
 */
export const NewsScene = scene(
  rect(210, 30, 136, 112, 16, paint.white) +
    place(222, 42, photo) +
    words(222, 104, [100, 64]) +
    rect(234, 160, 112, 52, 16, paint.white) +
    dot(260, 186, 14, paint.rose) +
    words(284, 174, [44, 28]) +
    person('binh', 66, 134, [54, 112], [76, 74]) +
    place(122, 178, megaphone, { turn: -14 }) +
    hand('binh', [140, 210]),
);

/**
 * The gaps between the blocks are streets, 24 wide. The route starts along their middles: y = 222
 * lies between 210 and 234, and x = 126 between 114 and 138. The pins stand 4 above the route.
 */
export const PositionsScene = scene(
  rect(30, 76, 300, 240, 18, paint.white) +
    shape('M48 76h66v48H30V94a18 18 0 0 1 18-18z', paint.greenSoft) +
    shape(
      'M138 76h84v48h-84zM246 76h66a18 18 0 0 1 18 18v56h-84zM30 148h84v62H30zM138 148h84v160h-84zM246 174h84v134h-84zM30 234h84v74H30z',
      paint.greyPale,
    ) +
    line('M74 222h52V136h108v76h50', paint.brand, 5, '1 11') +
    pin('an', 74, 218) +
    pin('chi', 180, 132) +
    pin('binh', 286, 208),
);
