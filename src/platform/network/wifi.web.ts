import type { Wifi } from './wifi.types';

/** Browsers don't reveal the Wi-Fi network. */
export const wifi: Wifi = { needsPosition: false, read: async () => ({ ssid: null, bssid: null }) };
