/*
 * Draws the icons for passwords, verification, devices and login methods. Most are a single line
 * path; the phone and the envelope are filled and carry white details that have to come after the
 * fill. Some name their own colour, and the others pass none.
 */
import { paint } from '@/theme/palette';
import { drawing } from './drawing';
import { box, line, rect, round } from './shapes';

export const IconPasswordLock = drawing(
  20,
  20,
  color => line(`${box(3.5, 8.5, 13, 9.5, 2.5)}M6.5 8.5V6a3.5 3.5 0 0 1 7 0v2.5M10 12.5v1.5`, color, 1.8),
  '#1ECC78',
);
export const IconVerifyPhone = drawing(
  25,
  25,
  color =>
    rect(6, 2, 13, 21, 3, color) +
    rect(8, 5.5, 9, 12.5, 1, paint.white) +
    line('M11.5 20.5h2M12.5 3.8h.01', paint.white, 1.2),
  '#000000',
);
export const IconVerifyEmail = drawing(
  25,
  25,
  color => rect(2, 5, 21, 15, 3, color) + line('M5.5 9l5.8 4.3a2 2 0 0 0 2.4 0L19.5 9', paint.white, 1.8),
  '#FFC888',
);
export const IconSecurityRowChevron = drawing(
  24,
  24,
  color => line('M9 5.5l6.5 6.5L9 18.5', color, 2.2),
  '#A3B0D6',
);
/**
 * The point lies at 13, halfway between the top at 5.5 and the bottom at 20.5.
 */
export const IconKeypadDelete = drawing(26, 26, color =>
  line('M9 5.5h12a2.5 2.5 0 0 1 2.5 2.5v10a2.5 2.5 0 0 1-2.5 2.5H9L2.5 13zM12 10l6 6M18 10l-6 6', color, 1.8),
);
export const IconDeviceMobile = drawing(20, 20, color =>
  line(`${box(5.5, 2, 9, 16, 2.2)}M9 15h2`, color, 1.6),
);
export const IconDeviceWeb = drawing(20, 20, color =>
  line(`${round(10, 10, 8)}M2 10h16M10 2c-5 4.5-5 11.5 0 16M10 2c5 4.5 5 11.5 0 16`, color, 1.6),
);
/**
 * The shoulder stops at x 8 to leave room for the gear, a circle with four short strokes around
 * it.
 */
export const IconLoginMethod = drawing(
  20,
  20,
  color =>
    line(`${round(8, 6, 3.2)}M2 17c0-3.5 2.2-5.5 6-5.5`, color, 1.6) +
    line(`${round(14.5, 14.5, 2)}M14.5 10.8v1M14.5 17.2v1M10.8 14.5h1M17.2 14.5h1`, color, 1.6),
);
/**
 * The three dots are strokes of length .01, which round ends make visible.
 */
export const IconLoginPassword = drawing(20, 20, color =>
  line(`${box(1.5, 5.5, 17, 9, 2.5)}M6 10h.01M10 10h.01M14 10h.01`, color, 1.8),
);
