/** What the system does with the app's window. */
export interface AppWindow {
  hideSplash(): Promise<void>;
  /** Keeps the content out of the picture in the app switcher. */
  hideFromSwitcher(): void;
  ignoreFontScaling(): void;
}
