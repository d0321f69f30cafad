import { device } from '@/platform/device';
import { EnvironmentConfig } from '../rest/environment';

/** Tells the service which device and which app a sign-in comes from. */
export const deviceFields = () => ({
  device_id: device.getDeviceId(),
  appInfo: { package_name: device.getBundleId() },
});

/** The same for a call whose reply may start a session. It also asks for the user's rights. */
export const sessionFields = () => ({ ...deviceFields(), ignoreToken: true, is_mobile_menu: 1 });

/** Tells the service where a sign-up comes from. */
export const utm_source = 'hoxly_app';

const isDevelopment = () => EnvironmentConfig.DEV_MODE === 'development';

/** The service expects this flag in sign-ins to the development environment, and in sign-ups to others. */
export const signInMark = () => ({ for_test_brute_force: isDevelopment() || undefined });
export const signUpMark = () => ({ for_test_brute_force: !isDevelopment() || undefined });
