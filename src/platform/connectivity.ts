import { addEventListener, configure, fetch } from '@react-native-community/netinfo';
import type { Connectivity } from './connectivity.types';

configure({
  // It would ask a foreign server every minute whether the internet is there; only the type matters here.
  reachabilityShouldRun: () => false,
  // Without this iOS is never asked for the access point.
  shouldFetchWiFiSSID: true,
});

export const connectivity: Connectivity = {
  current: async () => (await fetch()).type,
  onChange: listener => addEventListener(({ type }) => listener(type)),
};
