import type { OverlayTable, ScreenTable } from '@/services/navigation/screenTable';

export const screens: ScreenTable = {
  INPUT_PHONE_EMAIL: () => import('./screens/SignIn'),
  INPUT_PHONE: () => import('./screens/InputPhone'),
  SELECT_SHOP_PRE_LOGIN: () => import('./screens/SelectShop'),
  SWITCH_VERIFICATION: () => import('./screens/SwitchVerification'),
  INPUT_VERIFICATION_CODE: () => import('./screens/VerificationCode'),
  INPUT_OTP_MODAL: () => import('./screens/OneTimeCode'),
  VERIFY_ACCOUNT_MODAL: () => import('./screens/VerifyAccount'),
};

export const overlays: OverlayTable = {
  MODAL_LOCKSCREEN_CONFIRM: () => import('./lock/AppLock'),
};
