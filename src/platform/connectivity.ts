import { addEventListener, configure, fetch } from '@react-native-community/netinfo';
import type { Connectivity } from './connectivity.types';

// It would ask a foreign server every minute whether the internet is there; only the type matters here.
configure({ reachabilityShouldRun: () => false });

export const connectivity: Connectivity = {
  current: async () => (await fetch()).type,
  onChange: listener => addEventListener(({ type }) => listener(type)),
};
