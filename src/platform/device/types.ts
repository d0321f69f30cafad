/** Sent with every call. The service relies on the fields and their order. */
export interface DeviceInfo {
  readonly imei: string;
  readonly name: string;
  readonly id: string;
  readonly os: string;
  readonly osVersion: string;
  readonly packageName: string;
  readonly appVersion: string;
  readonly mockLocation: boolean;
  readonly buildVersion: string;
}

export interface Device {
  getDeviceId(): string;
  getBundleId(): string;
  getBuildVersion(): string;
  getAppVersion(): string;
  getDeviceInfo(): Promise<DeviceInfo>;
}
