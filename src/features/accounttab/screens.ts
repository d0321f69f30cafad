import type { ScreenTable } from '@/services/navigation/screenTable';

const nothing = () => ({});

export const screens: ScreenTable = {
  TAB_ACCOUNT: () => import('./AccountTab'),
  LOGIN_PROFILE: { load: () => import('./profile/Profile'), read: nothing },
  CHOOSE_COUNTRY: () => import('./country/ChooseCountry'),
};
