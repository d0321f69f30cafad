import type { Wifi } from './wifi.types';

/** Browsers never tell. */
export const wifi: Wifi = { needsPosition: false, read: async () => ({ ssid: null, bssid: null }) };
