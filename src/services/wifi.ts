import { wifi } from '@/platform/wifi';
import { isPermissionGranted, requestLocationPermissionWithCheck } from './position';

/** These two ask for no permission: the system then may tell nothing. */
export const getSSIDPromise = async () => (await wifi.read()).ssid;
export const getBssidPromise = async () => (await wifi.read()).bssid;

/** Null when the permission is refused, without Wi-Fi, and on a failure. */
async function ask(read: () => Promise<string | null>) {
  try {
    const isAllowed = !wifi.needsPosition || isPermissionGranted(await requestLocationPermissionWithCheck());
    return isAllowed ? await read() : null;
  } catch {
    return null;
  }
}

/** The name of the network. */
export const getSSID = () => ask(getSSIDPromise);

/** The address of the access point; iPhones leave out leading zeros. */
export const getBssid = async () => (await ask(getBssidPromise))?.replace(/\b\w\b/g, '0$&') ?? null;
