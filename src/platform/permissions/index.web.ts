import type { Permissions } from './types';

/** Nothing is sent to browsers, so there is nothing to allow. */
export const permissions: Permissions = { checkNotifications: async () => 'unavailable' };
