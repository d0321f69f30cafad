/*
 * Draws icons for files and for what can be done with them. In `page` a 16 unit page is enlarged
 * 1.5 times and moved by 1, so it needs up to 25 units; the `diff` of 10 makes the view box 16 +
 * 10 = 26 to hold it.
 */
import { paint } from '@/theme/palette';
import { drawing } from './drawing';
import { writing } from './letters';
import { line, place, round, shape } from './shapes';

/** A page with its file type on it. */
const page = (type: string, ownColor: string) =>
  drawing(
    16,
    16,
    color =>
      place(
        1,
        1,
        shape('M3.8.5h5.7L14 5v8.5a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2V2.3A1.8 1.8 0 0 1 3.8.5z', color) +
          `<g opacity=".35">${shape('M9.5.5L14 5h-3.3a1.2 1.2 0 0 1-1.2-1.2z', paint.white)}</g>` +
          writing(3.4, 7.5, type, paint.white, 0.66),
        { scale: 1.5 },
      ),
    ownColor,
    'room',
    10,
  );

/**
 * `color` replaces the page's colour, while the writing stays white. A character that `letters`
 * lacks gets an empty path, so a type such as TXT would need a T there first.
 */
export const IconFileDoc = page('DOC', '#0263D1');
export const IconFilePdf = page('PDF', '#E5252A');
export const IconFileXls = page('XLS', '#00733B');
export const IconFileGeneric = drawing(16, 16, color =>
  line(
    'M9 1H4.3A1.8 1.8 0 0 0 2.5 2.8v10.4A1.8 1.8 0 0 0 4.3 15h7.4a1.8 1.8 0 0 0 1.8-1.8V5.5zM9 1v4.5h4.5M5.3 8.7h5.4M5.3 11.7h5.4',
    color,
    1.3,
  ),
);

export const IconFileDownload = drawing(
  16,
  16,
  color => line('M8 1.5v8M4.7 6.5L8 9.8l3.3-3.3M1.7 10.5v2a2 2 0 0 0 2 2h8.6a2 2 0 0 0 2-2v-2', color, 1.7),
  '#A3B0D6',
  'room',
);
/**
 * The pupil is part of the same path, so it's outlined like the lid and not filled.
 */
export const IconFileOpen = drawing(
  16,
  12,
  color => line(`M1 6c3.3-6.3 10.7-6.3 14 0-3.3 6.3-10.7 6.3-14 0z${round(8, 6, 1.6)}`, color, 1.6),
  '#B3C0E0',
  'room',
);
