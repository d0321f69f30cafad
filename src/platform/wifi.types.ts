/** The access point that the device is connected to. What the system keeps to itself is null. */
export interface AccessPoint {
  readonly ssid: string | null;
  readonly bssid: string | null;
}

export interface Wifi {
  /** Whether only apps that may know the position are told. */
  readonly needsPosition: boolean;
  read(): Promise<AccessPoint>;
}
