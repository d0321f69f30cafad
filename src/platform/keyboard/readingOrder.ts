import type { UseReadingOrder } from './readingOrder.types';

/** On phones, the order depends on the rows' position on the screen anyway. */
export const useReadingOrder: UseReadingOrder = () => {};
