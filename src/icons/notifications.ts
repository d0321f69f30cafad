/*
 * Hands `symbol` one path for each icon, with no size or colour. An icon of several parts is
 * therefore a single string, in which outlines from `box` and `round` stand beside handwritten
 * ones. Each part has to start with its own M, or it would go on from where the last one ended.
 */
import { box, round } from './shapes';
import { symbol } from './symbol';

/** What one can do with a notification. */
export const IconMarkRead = symbol(
  'M3 9.5l9-6 9 6V19a1.5 1.5 0 0 1-1.5 1.5h-15A1.5 1.5 0 0 1 3 19zM3.5 10l8.5 5.5 8.5-5.5',
);
/**
 * The envelope is open at its upper right, from x 14.5 to y 11, which leaves room for the circle
 * around 19, 5.5.
 */
export const IconMarkUnread = symbol(
  `M14.5 5H4.5A1.5 1.5 0 0 0 3 6.5v12A1.5 1.5 0 0 0 4.5 20h15a1.5 1.5 0 0 0 1.5-1.5V11M3.5 7l8.5 6 3-2.1${round(19, 5.5, 2.3)}`,
);

/** What a notification is about. They also appear in white on small coloured circles. */
export const IconNotiImage = symbol(
  `${box(4, 3, 16, 18, 3)}${round(12, 9.5, 2.8)}M7.5 17.5c.6-2.4 2.3-3.7 4.5-3.7s3.9 1.3 4.5 3.7`,
);
export const IconNotiFaceScan = symbol(
  `M3 8V5a2 2 0 0 1 2-2h3M16 3h3a2 2 0 0 1 2 2v3M21 16v3a2 2 0 0 1-2 2h-3M8 21H5a2 2 0 0 1-2-2v-3${round(12, 9.5, 2.7)}M7.5 17c.5-2.4 2.2-3.5 4.5-3.5s4 1.1 4.5 3.5`,
);
export const IconNotiLeave = symbol(
  'M13 4H6a1.5 1.5 0 0 0-1.5 1.5v13A1.5 1.5 0 0 0 6 20h7M10 12h10.5M17 8.5l3.5 3.5-3.5 3.5',
);
export const IconNotiTask = symbol(
  'M12 4.5H6A1.5 1.5 0 0 0 4.5 6v12A1.5 1.5 0 0 0 6 19.5h12a1.5 1.5 0 0 0 1.5-1.5v-6M10 14l.5-3 7.5-7.5 2.5 2.5L13 13.5z',
);
export const IconNotiUpgrade = symbol('M12 20V4.5M5.5 11L12 4.5l6.5 6.5');
export const IconNotiSystem = symbol(
  `${round(12, 12, 3.2)}${round(12, 12, 6.5)}M12 2.5v3M12 18.5v3M2.5 12h3M18.5 12h3M5.3 5.3l2.1 2.1M16.6 16.6l2.1 2.1M18.7 5.3l-2.1 2.1M7.4 16.6l-2.1 2.1`,
);
