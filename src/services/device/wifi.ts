import { wifi } from '@/platform/network/wifi';
import { isPermissionGranted, requestLocationPermissionWithCheck } from './position';

/** These two don't ask for permission. Without it, the system may return nothing. */
export const getSSIDPromise = async () => (await wifi.read()).ssid;
const getBssidPromise = async () => (await wifi.read()).bssid;

/** Null without permission, without Wi-Fi, or if reading fails. */
async function ask(read: () => Promise<string | null>, isTapped?: boolean) {
  try {
    const isAllowed =
      !wifi.needsPosition || isPermissionGranted(await requestLocationPermissionWithCheck(isTapped));
    return isAllowed ? await read() : null;
  } catch {
    return null;
  }
}

/** The name of the network. `isTapped`: it is what people have tapped for. */
export const getSSID = (isTapped?: boolean) => ask(getSSIDPromise, isTapped);

/** The address of the access point. iPhones omit leading zeros, so they are put back. */
export const getBssid = async () => (await ask(getBssidPromise))?.replace(/\b\w\b/g, '0$&') ?? null;
