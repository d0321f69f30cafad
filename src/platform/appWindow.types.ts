export interface AppWindow {
  /** Shows what is drawn by now. Calling it again does nothing. */
  hideSplash(): Promise<void>;
}
