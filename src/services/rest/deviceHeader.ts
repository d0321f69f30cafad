import { device } from '@/platform/device';
import type { DeviceInfo } from '@/platform/device/types';
import { warn } from '../reporting/warn';

const encode = (info: DeviceInfo) =>
  btoa(String.fromCharCode(...new TextEncoder().encode(JSON.stringify(info))));

let header: Promise<string> | undefined;

/** The `Device` header of every call. Empty if reading the details fails; the next call then tries again. */
export function buildDeviceInfo() {
  header ??= device
    .getDeviceInfo()
    .then(encode)
    .catch(error => {
      header = undefined;
      warn(error);
      return '';
    });
  return header;
}
