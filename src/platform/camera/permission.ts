/*
 * Checks or requests the camera permission through Expo, and converts both answers to the app's
 * own status.
 */
import { Camera } from 'expo-camera';
import { toPermissionStatus } from '../permissions/permissionStatus';
import type { Permission } from '../permissions/types';
import { whileAsking } from '../permissions/whileAsking';

export const cameraPermission: Permission = {
  check: async () => toPermissionStatus(await Camera.getCameraPermissionsAsync()),
  // The request has already begun when `whileAsking` receives its promise.
  request: async () => toPermissionStatus(await whileAsking(Camera.requestCameraPermissionsAsync())),
};
