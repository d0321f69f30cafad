import type { UseReadingOrder } from './readingOrder.types';

/** Phones go by where the rows stand on the screen. */
export const useReadingOrder: UseReadingOrder = () => {};
