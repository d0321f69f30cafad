export interface AppWindow {
  /** Can be called more than once. */
  hideSplash(): Promise<void>;
}
