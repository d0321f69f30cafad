import { addEventListener, configure, fetch } from '@react-native-community/netinfo';
import type { Connectivity } from './connectivity.types';

configure({
  // Otherwise the library asks a foreign server every minute whether there is internet. We only need the
  // type.
  reachabilityShouldRun: () => false,
  // Without this, iOS is never asked for the access point.
  shouldFetchWiFiSSID: true,
});

export const connectivity: Connectivity = {
  current: async () => (await fetch()).type,
  onChange: listener => addEventListener(({ type }) => listener(type)),
};
