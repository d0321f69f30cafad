/** "denied" may still be asked; "blocked" only the system's settings can change. */
export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

export interface Permissions {
  checkNotifications(): Promise<PermissionStatus>;
}
