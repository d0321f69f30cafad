/*
 * Gives `symbol` the paths of a back arrow and five tab icons; nothing but the path is chosen
 * here. Full circles are written as two half arcs, since an SVG arc that ends where it starts
 * draws nothing.
 */
import { symbol } from './symbol';

export const IconBack = symbol('M15 5l-7 7 7 7');

export const IconTabWork = symbol('M12 3a9 9 0 1 0 0 18a9 9 0 1 0 0-18zM12 7.5V12l3 2');
export const IconTabTasks = symbol('M4 6.5l1.5 1.5L8.5 5M4 16l1.5 1.5 3-3M12.5 7H20M12.5 17H20');
export const IconTabEmployees = symbol(
  'M9 4.5a3.5 3.5 0 1 0 0 7a3.5 3.5 0 1 0 0-7zM2.5 19.5c0-3 2.5-5 6.5-5s6.5 2 6.5 5M15.5 4.8a3.5 3.5 0 0 1 0 6.4M18 15c2.2.6 3.5 2.2 3.5 4.5',
);
export const IconTabCalendar = symbol(
  'M6.5 5h11A2.5 2.5 0 0 1 20 7.5v10a2.5 2.5 0 0 1-2.5 2.5h-11A2.5 2.5 0 0 1 4 17.5v-10A2.5 2.5 0 0 1 6.5 5zM8 3v4M16 3v4M4 10h16',
);
export const IconTabAccount = symbol(
  'M12 4a4 4 0 1 0 0 8a4 4 0 1 0 0-8zM4.5 20.5c0-3.3 3-5.5 7.5-5.5s7.5 2.2 7.5 5.5',
);
