/** "denied": the app may ask again. "blocked": only the system's settings can change it. */
export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

/** The permission for one facility, asked for when it is first needed. */
export interface Permission {
  check(): Promise<PermissionStatus>;
  request(): Promise<PermissionStatus>;
}

export interface Permissions {
  checkNotifications(): Promise<PermissionStatus>;
  /** Without it, Android 14 and newer deliver reminders minutes late. Always granted on iPhones. */
  readonly alarms: Permission;
}
