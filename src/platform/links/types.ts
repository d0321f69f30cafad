export interface Links {
  /** The link that opened the app, or null. */
  getLaunchLink(): Promise<string | null>;
  onLink(listener: (url: string) => void): void;
  /** Resolves to false if nothing on the device can open the address. */
  open(url: string): Promise<boolean>;
  openAppSettings(): Promise<void>;
  /** Lets the user choose a mail app if there are several. Rejects if there is none. */
  openMailApp(cancelLabel: string): Promise<void>;
}
