export interface Links {
  /** The link that opened the app, or null. */
  getLaunchLink(): Promise<string | null>;
  /** The `referrer` in the link to Google's store through which the app was installed, or an empty text. */
  getInstallReferrer(): Promise<string>;
  /** What it led to was left: the next start opens nothing. */
  forgetLaunchLink(): void;
  onLink(listener: (url: string) => void): void;
  /** Resolves to false for an address that is not allowed, or that nothing on the device can open. */
  open(url: string): Promise<boolean>;
  /** Shows a web page above the app. Rejects if no browser can do that. */
  openPage(url: string): Promise<void>;
  openAppSettings(): Promise<void>;
  /** Lets the user choose a mail app if there are several. Rejects if there is none. */
  openMailApp(cancelLabel: string): Promise<void>;
}
