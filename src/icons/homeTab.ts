/*
 * Draws the icons of a home screen: single signs that can be recoloured, and white signs on
 * gradient tiles that can't. All keep the default frame, so another size scales the whole drawing.
 * A tile's markup carries its own gradient, which the ground refers to by id.
 */
import { paint } from '@/theme/palette';
import { drawing } from './drawing';
import { line, rect, round, shape } from './shapes';

export const IconBell = drawing(20, 24, color =>
  line(
    'M10 3.5A6.5 6.5 0 0 1 16.5 10v4l1.8 3.5a.7.7 0 0 1-.6 1H2.3a.7.7 0 0 1-.6-1L3.5 14v-4A6.5 6.5 0 0 1 10 3.5zM10 1.5v2M8 21.7h4',
    color,
    1.8,
  ),
);
export const IconMapPin = drawing(
  26,
  26,
  // Drawn in the opposite direction, the centre is cut out.
  color =>
    shape(
      'M13 24.5c-5.5-5.5-9-9.8-9-14.2a9 9 0 0 1 18 0c0 4.4-3.5 8.7-9 14.2zM13 6.8a3.5 3.5 0 1 0 0 7a3.5 3.5 0 1 0 0-7z',
      color,
    ),
  '#1ECC78',
);
/**
 * The circle reaches 11.5 + 0.9 = 12.4 from the centre at 13, so its stroke stays inside the 26
 * units. Waves, dot and slash belong to the same path and share its width.
 */
export const IconWifiOff = drawing(
  26,
  26,
  color =>
    line(`${round(13, 13, 11.5)}M7.5 11q5.5-4.5 11 0M10 14.5q3-2.3 6 0M13 18v.01M7.5 18.5l11-11`, color, 1.8),
  '#FFCFD7',
);
export const IconFingerprint = drawing(26, 26, color =>
  line(
    'M6 6.5a10 10 0 0 1 14 0M5 18c-.8-5.5-.3-11 8-11 6.5 0 8.5 4.5 8 11M8.3 21.5C6.5 15 7.5 10.5 13 10.5c4.7 0 6 3.5 4.5 11M11.5 23c-1.5-6-1-9 1.5-9 2.3 0 2 3 1.2 9',
    color,
    1.6,
  ),
);

/** An icon on a gradient. `name` is the gradient's id, which has to be unique on the whole page. */
const tile = (name: string, from: string, to: string, path: string) =>
  drawing(
    32,
    32,
    () =>
      `<defs><linearGradient id="tile-${name}" x1="1" y1="0" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>` +
      rect(0, 0, 32, 32, 11, `url(#tile-${name})`) +
      line(path, paint.white, 2),
  );

/**
 * The gradient runs from 1, 0 to 0, 1, so the first colour lies at the top right and the second at
 * the bottom left. The name gives the id `tile-requests`, which is written into the markup twice
 * and must be usable both as an id and within `url()`.
 */
export const IconTileRequests = tile(
  'requests',
  '#FFED8E',
  '#E7AA35',
  'M9 23l1-4.5L19.5 9a2.47 2.47 0 0 1 3.5 3.5L13.5 22zM17.5 11l3.5 3.5',
);
/**
 * Two arrows in one path, the upper pointing right and the lower pointing left.
 */
export const IconTileTimeTracking = tile(
  'time-tracking',
  '#ABE1FF',
  '#35AAFE',
  'M9 12.5h14M19.5 9l3.5 3.5M23 19.5H9M12.5 23L9 19.5',
);
export const IconTileSalaryAdvance = tile(
  'salary-advance',
  '#B2FF8E',
  '#35E75C',
  'M21 12V10.5A1.5 1.5 0 0 0 19.5 9h-9a2 2 0 0 0 0 4H22a1.5 1.5 0 0 1 1.5 1.5v7A1.5 1.5 0 0 1 22 23H10.5a2 2 0 0 1-2-2V11M19.5 18h.01',
);
/**
 * The page spans 9 to 23 both ways, which centres it on the tile's 16; the two rings stand out
 * above its top edge at 10.
 */
export const IconTileRegisterShift = tile(
  'register-shift',
  '#DAABFF',
  '#B36DEB',
  'M11 10h10a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2H11a2 2 0 0 1-2-2v-9a2 2 0 0 1 2-2zM12.5 8v3.5M19.5 8v3.5M9 15h14',
);
/**
 * The squares are 4.5 wide and start at 9.5 and 18, so the group ends at 22.5 and is centred on
 * 16.
 */
export const IconTileArrangeShift = tile(
  'arrange-shift',
  '#FFC9B3',
  '#FF9466',
  'M9.5 9.5h4.5V14H9.5zM18 9.5h4.5V14H18zM9.5 18h4.5v4.5H9.5zM18 18h4.5v4.5H18z',
);
