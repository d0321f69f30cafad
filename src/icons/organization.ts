/*
 * Draws the signs for the parts of a company, and a picture for a finished setup. `badge` turns a
 * path into a white line, and `tile` lays such markup on a coloured square, so a tile needs
 * finished markup and not a bare path. The round branch badge and the branch tile share one path,
 * so a change to it shows in both.
 */
import { theme } from '@/theme';
import { paint } from '@/theme/palette';
import { drawing } from './drawing';
import { box, dot, line, place, rect, round, shape, tick } from './shapes';

/**
 * Drawn around 0, 0 so that `place` can centre it anywhere: at 17, 17 in the badge and at 12, 12
 * in the tile. The connector starts at -2.5, the lower edge of the top circle (-4.5 + 2), and ends
 * at 2, the upper edge of the others (4 - 2).
 */
const nodes = `${round(0, -4.5, 2)}${round(-4.5, 4, 2)}${round(4.5, 4, 2)}M0-2.5V0M-4.5 2V0h9v2`;
const badge = (path: string, width = 1.5) => line(path, paint.white, width);

/**
 * The scale applies to the whole group, so the line grows too, from 1.5 to 1.95.
 */
export const IconBranchBadge = drawing(
  34,
  34,
  color => dot(17, 17, 17, color) + place(17, 17, badge(nodes), { scale: 1.3 }),
  theme.colorSecondary40,
  'room',
);
export const IconShowMoreChevron = drawing(
  15,
  8,
  color => line('M1.5 1.5l6 5 6-5', color, 2),
  theme.ColorMalachite,
  'room',
);

/** The levels of a company, as white signs on coloured tiles. */
const tile = (color: string, sign: string) =>
  drawing(24, 24, () => rect(0, 0, 24, 24, 6, color) + sign, undefined, 'room');

export const IconCompanyTile = tile(
  '#A5EBC9',
  badge(`${box(7.5, 5, 9, 14, 1)}M10.5 8.5h.01M13.5 8.5h.01M10.5 12h.01M13.5 12h.01M12 19v-3`),
);
export const IconBranchTile = tile('#D7B8FF', place(12, 12, badge(nodes)));
export const IconDepartmentTile = tile(
  '#FFC9B3',
  badge(
    `${box(9, 5, 6, 4.5, 1)}${box(4.5, 14.5, 6, 4.5, 1)}${box(13.5, 14.5, 6, 4.5, 1)}M12 9.5V12M7.5 14.5V12h9v2.5`,
  ),
);
export const IconPositionTile = tile('#A3C8FF', badge(`${box(5, 8.5, 14, 10, 2)}M9.5 8.5V6h5v2.5M5 13h14`));

export const IconTeam = drawing(
  20,
  20,
  color =>
    line(
      `${round(10, 7, 2.5)}M5.5 16c0-3 1.8-4.5 4.5-4.5s4.5 1.5 4.5 4.5${round(3.8, 8, 1.6)}${round(16.2, 8, 1.6)}M1 14.5c0-2 1-3 2.6-3M19 14.5c0-2-1-3-2.6-3`,
      color,
      1.4,
    ),
  theme.colorSecondary,
  'room',
);
export const ConnectorLine = drawing(
  2,
  13,
  color => line('M1 0v13', color, 1.5),
  theme.colorSecondary,
  'room',
);

/** Somebody who is done, with a coffee. */
export const SetupCompleteIllustration = drawing(
  141,
  161,
  () =>
    dot(70, 74, 62, '#E0E0E0') +
    shape('M40 126c0-28 10-44 30-44s30 16 30 44z', '#FF725E') +
    rect(63, 68, 14, 20, 6, '#FF9A6C') +
    dot(70, 54, 18, '#FFBF9D') +
    shape('M51 54c-3-16 6-26 19-26s23 9 19 26c-4-9-10-13-17-13-9 0-16 4-21 13z', '#263238') +
    line('M64 56h.01M77 56h.01', '#263238', 3) +
    line('M65 62q5.5 4 11 0', '#263238', 1.6) +
    line('M44 104l-14-22', '#FFBF9D', 9) +
    line('M96 104l14-22', '#FFBF9D', 9) +
    dot(112, 66, 15, '#1ECC78') +
    tick(112, 66, paint.white, 0.9) +
    rect(12, 126, 117, 7, 3, '#AE7461') +
    line('M28 133v24M113 133v24', '#6F4439', 6),
);
