export interface Links {
  /** The link that opened the app, or null. */
  getLaunchLink(): Promise<string | null>;
  onLink(listener: (url: string) => void): void;
  /** False when nothing on the device can open the address. */
  open(url: string): Promise<boolean>;
  openAppSettings(): Promise<void>;
  /** Lets the user pick a mail app, where the device has several; rejects when there is none. */
  openMailApp(cancelLabel: string): Promise<void>;
}
