import type { Permissions } from './types';

const unavailable = async () => 'unavailable' as const;

/** Nothing is sent to browsers, so there is nothing to allow. */
export const permissions: Permissions = {
  checkNotifications: unavailable,
  alarms: { check: unavailable, request: unavailable },
};
