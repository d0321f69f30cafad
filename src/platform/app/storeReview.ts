import { isAvailableAsync, requestReview } from 'expo-store-review';

export const storeReview = {
  isAvailable: isAvailableAsync,
  /** Whether the system has accepted the request. It then decides by itself whether to ask the user. */
  request: () =>
    requestReview().then(
      () => true,
      () => false,
    ),
};
