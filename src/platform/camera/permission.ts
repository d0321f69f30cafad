import { Camera } from 'expo-camera';
import { toPermissionStatus } from '../permissions/permissionStatus';
import type { Permission } from '../permissions/types';

export const cameraPermission: Permission = {
  check: async () => toPermissionStatus(await Camera.getCameraPermissionsAsync()),
  request: async () => toPermissionStatus(await Camera.requestCameraPermissionsAsync()),
};
