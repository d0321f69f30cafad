import { applicationId, getAndroidId, nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { randomUUID } from 'expo-crypto';
import { designName, deviceName, isDevice, modelId, osName, osVersion } from 'expo-device';
import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, getItem, setItem } from 'expo-secure-store';
import { Platform } from 'react-native';
import type { Device } from './types';

const inKeychain = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/**
 * iOS has no id for a device. We keep one in the keychain, which survives when the app is removed, so that
 * the device is recognised after a new installation.
 */
function getKeychainId() {
  const kept = getItem('DEVICE_ID', inKeychain);
  if (kept) return kept;
  const id = randomUUID();
  setItem('DEVICE_ID', id, inKeychain);
  return id;
}

const getDeviceId = () => (Platform.OS === 'android' ? getAndroidId() : getKeychainId());
const getBundleId = () => applicationId ?? '';
const getBuildVersion = () => nativeBuildVersion ?? '';
const getAppVersion = () => `${nativeApplicationVersion}.${nativeBuildVersion}`;

export const device: Device = {
  getDeviceId,
  getBundleId,
  getBuildVersion,
  getAppVersion,
  getDeviceInfo: async () => ({
    imei: getDeviceId(),
    name: deviceName ?? '',
    id: modelId ?? designName ?? '',
    os: osName ?? '',
    osVersion: osVersion ?? '',
    packageName: getBundleId(),
    appVersion: getAppVersion(),
    // Emulators can always mock a position. On real phones, each mocked position is marked as such.
    mockLocation: !isDevice,
    buildVersion: getBuildVersion(),
  }),
};
