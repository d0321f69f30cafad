/*
 * Makes three icons in two ways: the bookmark and the upload arrow give `drawing` their own size,
 * colour and markup, while the speech bubble hands `symbol` nothing but a path.
 */
import { drawing } from './drawing';
import { line, shape } from './shapes';
import { symbol } from './symbol';

/** Marks what is pinned, or new. */
export const IconBookmark = drawing(
  15,
  16,
  color =>
    shape('M3.5 1h8a1 1 0 0 1 1 1v12.4a.6.6 0 0 1-1 .5l-4-3.3-4 3.3a.6.6 0 0 1-1-.5V2a1 1 0 0 1 1-1z', color),
  '#1ECC78',
);

export const IconSpeechBubble = symbol(
  'M4 4.5h16a1.5 1.5 0 0 1 1.5 1.5v10a1.5 1.5 0 0 1-1.5 1.5h-9l-5 4v-4H4A1.5 1.5 0 0 1 2.5 16V6A1.5 1.5 0 0 1 4 4.5zM7.5 9.2h9M7.5 13h5.5',
);

export const IconUpload = drawing(
  22,
  21,
  color => line('M11 14V3M6.5 7L11 2.5 15.5 7M2 13v4a2 2 0 0 0 2 2h14a2 2 0 0 0 2-2v-4', color, 2),
  '#7A8CB4',
);
