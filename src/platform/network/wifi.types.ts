/** The access point to which the device is connected. Null stands for what the system doesn't reveal. */
export interface AccessPoint {
  readonly ssid: string | null;
  readonly bssid: string | null;
}

export interface Wifi {
  /** Whether the system only tells apps that may read the position. */
  readonly needsPosition: boolean;
  read(): Promise<AccessPoint>;
}
