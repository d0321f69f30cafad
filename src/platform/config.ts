declare global {
  /** Set in pages that the stand-in service serves, so that the app sends its calls there. */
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
  /** The key of the Google project that keeps the accounts with e-mail address and password. */
  FIREBASE_API_KEY: process.env.EXPO_PUBLIC_FIREBASE_API_KEY || '',
  /** The app's ids at Google, Facebook and Microsoft. A provider without an id is not offered. */
  FIREBASE_CLIENT_ID: process.env.EXPO_PUBLIC_FIREBASE_CLIENT_ID || '',
  GOOGLE_IOS_CLIENT_ID: process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID || '',
  FACEBOOK_APP_ID: process.env.EXPO_PUBLIC_FACEBOOK_APP_ID || '',
  AZURE_CLIENT_ID: process.env.EXPO_PUBLIC_AZURE_CLIENT_ID || '',
  AZURE_AUTH_ENDPOINT:
    process.env.EXPO_PUBLIC_AZURE_AUTH_ENDPOINT ||
    'https://login.microsoftonline.com/common/oauth2/v2.0/authorize',
  AZURE_TOKEN_ENDPOINT:
    process.env.EXPO_PUBLIC_AZURE_TOKEN_ENDPOINT ||
    'https://login.microsoftonline.com/common/oauth2/v2.0/token',
  /** The address to which Microsoft's page returns on phones. */
  OAUTH_REDIRECT_URL: process.env.EXPO_PUBLIC_OAUTH_REDIRECT_URL || 'hoxly://signed-in',
  /** Any value turns this on. Apple must first allow it for the app's id. */
  APPLE_SIGN_IN: process.env.EXPO_PUBLIC_APPLE_SIGN_IN || '',
  /** The key of the Google project whose maps are shown on phones. */
  GOOGLE_MAPS_KEY: process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY || '',
  /** The place search: Google's, or another server that answers like it. */
  PLACES_URL: process.env.EXPO_PUBLIC_PLACES_URL || '',
  PLACES_KEY: process.env.EXPO_PUBLIC_PLACES_KEY || '',
  /** A server that answers with the public IP address of whoever asks: `{"ip": "…"}`. */
  IP_URL: process.env.EXPO_PUBLIC_IP_URL || '',
  /** The map tiles for browsers, and the credit that the maps must show for them. */
  MAP_TILES: process.env.EXPO_PUBLIC_MAP_TILES || 'https://tile.openstreetmap.org/{z}/{x}/{y}.png',
  MAP_CREDIT: process.env.EXPO_PUBLIC_MAP_CREDIT || '© OpenStreetMap contributors',
  /** The number in the stores, for links to the app's page. */
  STORE_ID: process.env.EXPO_PUBLIC_STORE_ID || '',
  SUPPORT_PHONE: process.env.EXPO_PUBLIC_SUPPORT_PHONE || '',
  HOTLINE: process.env.EXPO_PUBLIC_HOTLINE || '',
  SUPPORT_EMAIL: process.env.EXPO_PUBLIC_SUPPORT_EMAIL || 'support@hoxly.example',
  /** Who lends salary advances if the service names nobody. */
  LOAN_SUPPLIER: process.env.EXPO_PUBLIC_LOAN_SUPPLIER || 'interloan',
  /** Accounts made without an e-mail address have a generated one in this domain. */
  PLACEHOLDER_EMAIL_DOMAIN: process.env.EXPO_PUBLIC_PLACEHOLDER_EMAIL_DOMAIN || 'user.hoxly.example',
  /** The domain of the service's hosts. */
  DOMAIN: process.env.EXPO_PUBLIC_DOMAIN || 'hoxly.example',
  /** A single address that replaces all those hosts. */
  get SERVICE() {
    return globalThis.HOXLY_SERVICE || process.env.EXPO_PUBLIC_SERVICE || '';
  },
};

/** Where the app leads outside; the same for all environments. What has no address is not offered. */
export const addresses = {
  /** The public site, with its guides below it. */
  get site() {
    return `https://www.${config.DOMAIN}/`;
  },
  get guide() {
    return `${this.site}user-guide`;
  },
  get managerGuide() {
    return `${this.site}user-guide/manager`;
  },
  get branchGuide() {
    return `${this.site}user-guide/branch`;
  },
  get employeeGuide() {
    return `${this.site}user-guide/employee`;
  },
  get questions() {
    return `${this.site}faq`;
  },
  videos: process.env.EXPO_PUBLIC_VIDEOS_URL || '',
  chat: process.env.EXPO_PUBLIC_CHAT_URL || '',
  get admin() {
    return `https://admin.${config.DOMAIN}/`;
  },
  /** Serves documents made from records, such as PDF files. */
  get documents() {
    return config.SERVICE ? `${config.SERVICE}/` : `https://documents.${config.DOMAIN}/`;
  },
  appleMaps: 'https://maps.apple.com/',
  googleMaps: 'https://www.google.com/maps',
};
