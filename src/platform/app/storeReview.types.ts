export interface StoreReview {
  isAvailable(): Promise<boolean>;
  /** Whether the system has accepted the request. It then decides by itself whether to ask the user. */
  request(): Promise<boolean>;
}
