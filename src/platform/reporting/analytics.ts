import type { Mixpanel } from 'mixpanel-react-native';
import { TurboModuleRegistry } from 'react-native';
import type { Analytics } from './analytics.types';

let client: Mixpanel | undefined;

export const analytics: Analytics = {
  start(key) {
    if (!key) return;
    const library: typeof import('mixpanel-react-native') = require('mixpanel-react-native');
    client = new library.Mixpanel(key, false);
    void client.init();
    client.setLoggingEnabled(true);
  },
  track: (event, properties) => client?.track(event, properties),
  time: event => client?.timeEvent(event),
  identify: userId => void client?.identify(userId),
  registerOnce: properties => client?.registerSuperPropertiesOnce(properties),
  reset: () => client?.reset(),
  setUserProperty(name, value) {
    if (!TurboModuleRegistry.get('NativeRNFBTurboAnalytics')) return;
    const library: typeof import('@react-native-firebase/analytics') = require('@react-native-firebase/analytics');
    library.setUserProperty(library.getAnalytics(), name, value).catch(() => {});
  },
};
