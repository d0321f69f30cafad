import 'tsx/cjs'; // lets this file import others in TypeScript
import type { ExpoConfig } from 'expo/config';
import { withLastingWindow } from './dev/native/androidWindow';
import { withoutAppleSignIn } from './dev/native/appleSignIn';
import { withCrashReporter } from './dev/native/crashReporter';
import { withBackgroundStart, withFirebaseStart } from './dev/native/iosStart';
import { privacyManifest } from './dev/native/privacyManifest';
import { withPushMessages } from './dev/native/pushMessages';
import { withReleaseKey } from './dev/native/releaseKey';
import { withSwitcherCover } from './dev/native/switcherCover';
import { version } from './package.json';
import { ios as texts } from './src/assets/app/en.json';
import { config as values } from './src/platform/config';

const {
  HOXLY_BUILD_NUMBER: buildNumber = '1',
  HOXLY_DEVELOPMENT: isDevelopment,
  HOXLY_FIREBASE: firebase,
  HOXLY_UPDATES_URL: updatesUrl,
  HOXLY_UPDATES_CERTIFICATE: updatesCertificate,
  HOXLY_UPDATE_LABEL: updateLabel,
  HOXLY_UPDATE_MANDATORY: isUpdateMandatory,
} = process.env;

// React Native's own `fetch` streams a form's files from the disk; Expo's can't send them.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

const BRAND = '#2B5FE3';
const GROUND = '#F4F6FB';
const NOTIFICATION_ICON = './src/assets/app/notification.png';

const linkHosts = ['app', 'staging-app', 'qa-app'].map(host => `${host}.${values.DOMAIN}`);

/** iPhones look for this text in a list of its own, but for its translation beside the others. */
const { ExpoLocationFullAccuracy: preciseLocationText, ...permissionTexts } = texts;

const fontFile = (name: string) => `./node_modules/@expo-google-fonts/mulish/${name}/Mulish_${name}.ttf`;
const fonts = {
  'Mulish-Light': fontFile('300Light'),
  'Mulish-Regular': fontFile('400Regular'),
  'Mulish-Medium': fontFile('500Medium'),
  'Mulish-SemiBold': fontFile('600SemiBold'),
  'Mulish-Bold': fontFile('700Bold'),
};

/** Script updates run only when they are signed, so without a certificate there are none. */
const updates: ExpoConfig['updates'] =
  updatesUrl && updatesCertificate
    ? {
        url: updatesUrl,
        checkAutomatically: 'NEVER',
        codeSigningCertificate: updatesCertificate,
        codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
      }
    : { enabled: false };

/** Phone numbers are verified, and roles counted, by Firebase when there is a folder with its console's files. */
const firebasePlugins: ExpoConfig['plugins'] = firebase
  ? [
      ['@react-native-firebase/app', { ios: { disableSPM: true } }],
      '@react-native-firebase/auth',
      // There are no advertisements, so nobody is followed for them.
      ['@react-native-firebase/analytics', { ios: { withoutAdIdSupport: true } }],
    ]
  : [];

const frameworks = { useFrameworks: 'static', forceStaticLinking: ['RNFBApp', 'RNFBAuth', 'RNFBAnalytics'] };

/** Facebook's page leads back to the second. */
const schemes = ['hoxly', values.FACEBOOK_APP_ID && `fb${values.FACEBOOK_APP_ID}`];

const config: ExpoConfig = {
  name: values.APP_DISPLAY_NAME,
  slug: 'hoxly',
  scheme: schemes.filter(Boolean),
  version,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['android', 'ios', 'web'],
  icon: './src/assets/app/icon.png',
  locales: { en: './src/assets/app/en.json', vi: './src/assets/app/vi.json' },
  android: {
    package: values.APP_ID,
    versionCode: Number(buildNumber),
    googleServicesFile: firebase && `${firebase}/google-services.json`,
    allowBackup: false,
    // Without it reminders of a shift may come late.
    permissions: ['android.permission.SCHEDULE_EXACT_ALARM'],
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.WRITE_CONTACTS',
      // The app saves pictures, and gets others only from the system's picker.
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
      'com.google.android.gms.permission.AD_ID',
      'android.permission.ACCESS_ADSERVICES_AD_ID',
      'android.permission.ACCESS_ADSERVICES_ATTRIBUTION',
    ],
    adaptiveIcon: {
      foregroundImage: './src/assets/app/foreground.png',
      monochromeImage: './src/assets/app/foreground.png',
      backgroundColor: BRAND,
    },
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: linkHosts.map(host => ({ scheme: 'https', host, pathPrefix: '/task/group' })),
      },
    ],
  },
  ios: {
    bundleIdentifier: values.APP_ID,
    buildNumber,
    googleServicesFile: firebase && `${firebase}/GoogleService-Info.plist`,
    associatedDomains: linkHosts.map(host => `applinks:${host}`),
    config: { usesNonExemptEncryption: false },
    privacyManifests: privacyManifest,
    // Without it the name of the Wi-Fi network stays hidden.
    entitlements: { 'com.apple.developer.networking.wifi-info': true },
    infoPlist: {
      ...permissionTexts,
      CFBundleAllowMixedLocalizations: true,
      // Without TLS only a stand-in service on the developer's own machine is called.
      NSAppTransportSecurity: { NSAllowsArbitraryLoads: false, NSAllowsLocalNetworking: !!isDevelopment },
      LSApplicationQueriesSchemes: ['message', 'googlegmail', 'ms-outlook', 'ymail', 'readdle-spark'],
    },
  },
  web: { bundler: 'metro', output: 'single' },
  updates,
  runtimeVersion: { policy: 'appVersion' },
  extra: { update: { label: updateLabel, mandatory: !!isUpdateMandatory } },
  experiments: { reactCompiler: true, chunking: { mode: 'granular' } },
  plugins: [
    [
      'expo-font',
      {
        ios: { fonts: Object.values(fonts) },
        android: {
          // Each file is the normal weight of a family of its own.
          fonts: Object.entries(fonts).map(([fontFamily, path]) => ({
            fontFamily,
            fontDefinitions: [{ path, weight: 400 }],
          })),
        },
      },
    ],
    ['expo-splash-screen', { image: './src/assets/app/splash.png', imageWidth: 96, backgroundColor: GROUND }],
    [
      'expo-notifications',
      {
        icon: NOTIFICATION_ICON,
        color: BRAND,
        sounds: ['./src/assets/sounds/clock_sound.wav'],
        // Firebase sends a silent message to iPhones before it sends a code, or else asks for a captcha.
        enableBackgroundRemoteNotifications: !!firebase,
      },
    ],
    ...firebasePlugins,
    [
      'expo-build-properties',
      // Without TLS only a stand-in service is called.
      { android: { usesCleartextTraffic: !!isDevelopment }, ios: firebase ? frameworks : {} },
    ],
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-background-task',
    // By themselves these also ask for the microphone and for the way that people move.
    ['expo-camera', { microphonePermission: false, recordAudioAndroid: false }],
    ['expo-image-picker', { microphonePermission: false }],
    ['expo-media-library', { granularPermissions: [] }],
    [
      'expo-location',
      {
        // A shift is followed while the phone is in a pocket.
        isIosBackgroundLocationEnabled: true,
        isAndroidBackgroundLocationEnabled: true,
        locationAlwaysPermission: false,
        locationFullAccuracyPermission: preciseLocationText,
        motionUsagePermission: false,
      },
    ],
    [
      'react-native-maps',
      {
        // Android's map view ends the app when there is no key at all; with a wrong one it stays plain.
        androidGoogleMapsApiKey: values.GOOGLE_MAPS_KEY || 'none',
        iosGoogleMapsApiKey: values.GOOGLE_MAPS_KEY || undefined,
      },
    ],
  ],
};

const started = withBackgroundStart(firebase ? withFirebaseStart(config) : config);
const covered = withSwitcherCover(withPushMessages(withLastingWindow(started), NOTIFICATION_ICON));
const signed = withReleaseKey(covered, { isTrial: !!isDevelopment });
const complete = values.APPLE_SIGN_IN ? signed : withoutAppleSignIn(signed);

export default values.BUGSNAG_KEY ? withCrashReporter(complete, values.BUGSNAG_KEY) : complete;
