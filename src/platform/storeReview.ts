import { isAvailableAsync, requestReview } from 'expo-store-review';

export const storeReview = {
  isAvailable: isAvailableAsync,
  /** Whether the system took the request. If it then asks the user is its own affair. */
  request: () =>
    requestReview().then(
      () => true,
      () => false,
    ),
};
