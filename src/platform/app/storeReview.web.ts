import type { StoreReview } from './storeReview.types';

/** Web pages are in no store. */
export const storeReview: StoreReview = { isAvailable: async () => false, request: async () => false };
