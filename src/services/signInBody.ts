import { device } from '@/platform/device';
import { EnvironmentConfig } from './environment';

/** From which device and app a sign-in comes. */
export const deviceFields = () => ({
  device_id: device.getDeviceId(),
  appInfo: { package_name: device.getBundleId() },
});

/** The same, for a call whose reply may start a session: it then brings the rights along. */
export const sessionFields = () => ({ ...deviceFields(), ignoreToken: true, is_mobile_menu: 1 });

/** Where each sign-up says that it comes from. */
export const utm_source = 'hoxly_app';

const isDevelopment = () => EnvironmentConfig.DEV_MODE === 'development';

/** The service expects this mark in the sign-ins of development, and in the sign-ups of everything else. */
export const signInMark = () => ({ for_test_brute_force: isDevelopment() || undefined });
export const signUpMark = () => ({ for_test_brute_force: !isDevelopment() || undefined });
