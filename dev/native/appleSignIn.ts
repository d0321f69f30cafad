import { type ConfigPlugin, withEntitlementsPlist } from 'expo/config-plugins';

/** Expo claims this right for every app that holds the library; Apple refuses an app that may not have it. */
export const withoutAppleSignIn: ConfigPlugin = config =>
  withEntitlementsPlist(config, mod => {
    delete mod.modResults['com.apple.developer.applesignin'];
    return mod;
  });
