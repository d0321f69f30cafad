import {
  getExactAlarmPermissionsAsync,
  getPermissionsAsync,
  requestExactAlarmPermissionsAsync,
} from 'expo-notifications';
import { toPermissionStatus } from './permissionStatus';
import type { Permissions } from './types';
import { whileAsking } from './whileAsking';

export const permissions: Permissions = {
  checkNotifications: async () => toPermissionStatus(await getPermissionsAsync()),
  alarms: {
    check: async () => toPermissionStatus(await getExactAlarmPermissionsAsync()),
    request: async () => toPermissionStatus(await whileAsking(requestExactAlarmPermissionsAsync())),
  },
};
