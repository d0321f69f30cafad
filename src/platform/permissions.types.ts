/** "denied" may still be asked; "blocked" only the system's settings can change. */
export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

/** The permission for one facility, asked for when it is first needed. */
export interface Permission {
  check(): Promise<PermissionStatus>;
  request(): Promise<PermissionStatus>;
}

export interface Permissions {
  checkNotifications(): Promise<PermissionStatus>;
}
