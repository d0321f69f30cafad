import type { ScreenTable } from '@/services/navigation/screenTable';

export const screens: ScreenTable = {
  TAB_ACCOUNT: () => import('./AccountTab'),
  CHOOSE_COUNTRY: () => import('./country/ChooseCountry'),
};
