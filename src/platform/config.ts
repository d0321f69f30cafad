declare global {
  /** Set by the page that the stand-in service hands out: the app then calls where it came from. */
  var HOXLY_SERVICE: string | undefined;
}

/** Values fixed when the app is built; the README lists them. */
export const config = {
  APP_DISPLAY_NAME: process.env.EXPO_PUBLIC_APP_DISPLAY_NAME || 'Hoxly',
  APP_NAME: process.env.EXPO_PUBLIC_APP_NAME || 'Hoxly',
  /** The id under which the stores know the app. */
  APP_ID: process.env.EXPO_PUBLIC_APP_ID || 'com.hoxly.app',
  /** A fixed shop, for builds that serve one company. */
  SHOP_USERNAME: process.env.EXPO_PUBLIC_SHOP_USERNAME || '',
  ONESIGNAL_APP_ID: process.env.EXPO_PUBLIC_ONESIGNAL_APP_ID || '',
  MIXPANNEL_KEY: process.env.EXPO_PUBLIC_MIXPANNEL_KEY || '',
  BUGSNAG_KEY: process.env.EXPO_PUBLIC_BUGSNAG_KEY || '',
  SUPPORT_EMAIL: process.env.EXPO_PUBLIC_SUPPORT_EMAIL || 'support@hoxly.example',
  /** Accounts made without an e-mail address carry a generated one of this domain. */
  PLACEHOLDER_EMAIL_DOMAIN: process.env.EXPO_PUBLIC_PLACEHOLDER_EMAIL_DOMAIN || 'user.hoxly.example',
  /** The domain under which the service's hosts lie. */
  DOMAIN: process.env.EXPO_PUBLIC_DOMAIN || 'hoxly.example',
  /** One address that serves everything, in place of those hosts. */
  get SERVICE() {
    return globalThis.HOXLY_SERVICE || process.env.EXPO_PUBLIC_SERVICE || '';
  },
};
