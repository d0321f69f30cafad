import type { ExpoConfig } from 'expo/config';

const name = process.env.EXPO_PUBLIC_APP_DISPLAY_NAME || 'Hoxly';

const config: ExpoConfig = {
  name,
  slug: 'hoxly',
  scheme: 'hoxly',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['android', 'ios', 'web'],
  android: { package: process.env.HOXLY_APP_ID || 'com.hoxly.app' },
  ios: { bundleIdentifier: process.env.HOXLY_APP_ID || 'com.hoxly.app' },
  web: { bundler: 'metro', output: 'single', name },
  experiments: { reactCompiler: true },
};

export default config;
