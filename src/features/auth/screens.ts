/*
 * Maps the names of routes to the modules that draw them. The modules are reached through dynamic
 * `import()`, so naming a screen here doesn't load it. Where an entry has a `read`, it ignores its
 * input and yields an empty object, which fits the routes whose props are declared as plain
 * `object`.
 */
import { type OverlayTable, type ScreenTable, withProps } from '@/services/navigation/screenTable';
import { hasAccounts } from '@/services/session/identityToolkit';

/**
 * One form serves three routes, and `isNew` tells it which task it has.
 */
const passwordForm = () => import('./security/PasswordForm');
const changePassword = { ...withProps(passwordForm, { isNew: false }), read: () => ({}) };

/**
 * `satisfies` checks the entries but keeps their exact keys in the type. `hasAccounts()` runs
 * once, when this module loads; if it is false, the spread adds nothing and INPUT_PASSWORD_MODAL
 * has no entry.
 */
export const screens = {
  INPUT_PHONE_EMAIL: () => import('./screens/SignIn'),
  SIGNUP_WITH_OPTIONS: { load: () => import('./screens/SignUpOptions'), read: () => ({}) },
  SIGNUP: { load: () => import('./screens/SignUp'), read: () => ({}) },
  INPUT_PHONE: () => import('./screens/InputPhone'),
  SELECT_SHOP_PRE_LOGIN: () => import('./screens/SelectShop'),
  SWITCH_VERIFICATION: () => import('./screens/SwitchVerification'),
  INPUT_VERIFICATION_CODE: () => import('./screens/VerificationCode'),
  INPUT_OTP_MODAL: () => import('./screens/OneTimeCode'),
  VERIFY_ACCOUNT_MODAL: () => import('./screens/VerifyAccount'),

  ACCOUNT_SECURITY_CENTER: { load: () => import('./security/SecurityCenter'), read: () => ({}) },
  ACCOUNT_OPTIMIZATION: () => import('./security/Optimization'),
  DEVICE_BONUS: { load: () => import('./security/DeviceList'), read: () => ({}) },
  LOGIN_METHOD: { load: () => import('./security/LoginMethods'), read: () => ({}) },
  LOCK_SCREEN: { load: () => import('./security/LockSettings'), read: () => ({}) },
  LOCK_SCREEN_MODAL_PASSWORD: () => import('./security/PinScreen'),
  NEW_FORGOT_PASSWORD: () => import('./security/PasswordCode'),
  MODAL_SET_PASSWORD: withProps(passwordForm, { isNew: true }),
  MODAL_CHANGE_PASSWORD: changePassword,
  CHANGE_PASSWORD: changePassword,
  MODAL_INPUT_INFO: () => import('./screens/InputInfoModal'),
  ...(hasAccounts() && { INPUT_PASSWORD_MODAL: () => import('./security/InputPasswordModal') }),
} satisfies ScreenTable;

/**
 * The app lock has its own table, apart from the screens.
 */
export const overlays: OverlayTable = {
  MODAL_LOCKSCREEN_CONFIRM: () => import('./lock/AppLock'),
};
