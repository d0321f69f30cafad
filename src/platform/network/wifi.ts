import { fetch, NetInfoStateType } from '@react-native-community/netinfo';
import { Platform } from 'react-native';
import type { Wifi } from './wifi.types';

/** What Android returns instead of an address that it doesn't reveal. */
const HIDDEN = '02:00:00:00:00:00';

export const wifi: Wifi = {
  needsPosition: !(Platform.OS === 'android' && Platform.Version < 28),
  async read() {
    const { type, details } = await fetch('wifi');
    if (type !== NetInfoStateType.wifi) return { ssid: null, bssid: null };
    return { ssid: details.ssid || null, bssid: details.bssid === HIDDEN ? null : details.bssid || null };
  },
};
