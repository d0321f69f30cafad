import { getPermissionsAsync } from 'expo-notifications';
import { toPermissionStatus } from './permissionStatus';
import type { Permissions } from './types';

export const permissions: Permissions = {
  checkNotifications: async () => toPermissionStatus(await getPermissionsAsync()),
};
