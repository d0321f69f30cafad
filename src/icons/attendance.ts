import { symbol } from './symbol';

/** Work days, clock records and the places where people clock in. */

export const IconShopFront = symbol(
  'M4.5 12v8h15v-8M3 8.5L5 4h14l2 4.5a3 3 0 0 1-6 .3 3 3 0 0 1-6 0 3 3 0 0 1-6-.3zM10 20v-5h4v5',
);
export const IconBriefcase = symbol(
  'M5.5 8h13A1.5 1.5 0 0 1 20 9.5v8a1.5 1.5 0 0 1-1.5 1.5h-13A1.5 1.5 0 0 1 4 17.5v-8A1.5 1.5 0 0 1 5.5 8zM9 8V5.5h6V8M4 13h16M12 12v2',
);
export const IconReload = symbol('M19.5 12a7.5 7.5 0 1 1-2.2-5.3L19.5 9M19.5 4.5V9H15');
export const IconMapSheet = symbol('M9 4.5L3.5 6.5v13l5.5-2 6 2 5.5-2v-13l-5.5 2zM9 4.5v13M15 6.5v13');
