/*
 * Holds outline icons, each made by `symbol` from a single path. Parts within a path are separate
 * strokes begun by a new M, so nothing can cover anything else, and lines that should be hidden
 * have to be left out.
 */
import { symbol } from './symbol';

/** Work days, clock records and the places where people clock in. */

export const IconShopFront = symbol(
  'M4.5 12v8h15v-8M3 8.5L5 4h14l2 4.5a3 3 0 0 1-6 .3 3 3 0 0 1-6 0 3 3 0 0 1-6-.3zM10 20v-5h4v5',
);
export const IconBriefcase = symbol(
  'M5.5 8h13A1.5 1.5 0 0 1 20 9.5v8a1.5 1.5 0 0 1-1.5 1.5h-13A1.5 1.5 0 0 1 4 17.5v-8A1.5 1.5 0 0 1 5.5 8zM9 8V5.5h6V8M4 13h16M12 12v2',
);
export const IconReload = symbol('M19.5 12a7.5 7.5 0 1 1-2.2-5.3L19.5 9M19.5 4.5V9H15');
/**
 * The folds at x 9 and 15 meet the corners where the outline changes direction; move them
 * together.
 */
export const IconMapSheet = symbol('M9 4.5L3.5 6.5v13l5.5-2 6 2 5.5-2v-13l-5.5 2zM9 4.5v13M15 6.5v13');

/** With what somebody has clocked in or out. */
export const IconDevicePhone = symbol(
  'M9 3.5h6A1.5 1.5 0 0 1 16.5 5v14a1.5 1.5 0 0 1-1.5 1.5H9A1.5 1.5 0 0 1 7.5 19V5A1.5 1.5 0 0 1 9 3.5zM11 17.5h2',
);
export const IconDeviceComputer = symbol('M4 5h16v11H4zM9 20h6M12 16v4');
export const IconDevicePicture = symbol(
  'M4 5h16v14H4zM12 8a2.3 2.3 0 1 1 0 4.6A2.3 2.3 0 0 1 12 8M7.5 19c.3-2.6 2-4 4.5-4s4.2 1.4 4.5 4',
);
export const IconDeviceTimeClock = symbol(
  'M6 3.5h12v17H6zM9 7h6M12 17.5v-5M9.5 17.5V15a2.5 2.5 0 0 1 5 0v2.5',
);
export const IconDeviceFaceScan = symbol(
  'M4 8V4h4M16 4h4v4M20 16v4h-4M8 20H4v-4M12 7.5a2.3 2.3 0 1 1 0 4.6 2.3 2.3 0 0 1 0-4.6M8 17c.4-2 1.8-3 4-3s3.6 1 4 3',
);
export const IconDevicePerson = symbol(
  'M12 5a3.2 3.2 0 1 1 0 6.4A3.2 3.2 0 0 1 12 5M5.5 19.5c.5-3.4 2.8-5.3 6.5-5.3s6 1.9 6.5 5.3',
);
export const IconDeviceMessage = symbol('M20.5 3.5L3.5 10.5l6.5 3 3 6.5zM10 13.5l10.5-10');
/**
 * The last stroke is only .01 long and serves as the dot of the exclamation mark.
 */
export const IconWarningTriangle = symbol('M12 4l9 15.5H3zM12 10v4.5M12 17.2v.01');
/**
 * The outline stays open between x 9 and 15, because the clip sits there.
 */
export const IconHistoryList = symbol('M9 4.5H5.5v16h13v-16H15M9 3h6v3H9zM9 11h6M9 15h4');
export const IconDocumentCheck = symbol('M13.5 3.5H6v17h12V8zM13.5 3.5V8H18M9 14l2.2 2.2L15.5 12');
