import type { ScreenTable } from '@/services/navigation/screenTable';

export const screens: ScreenTable = {
  CREATE_LATE_SOON_REQUEST: () => import('./LateArrival'),
  MODAL_CHOOSE_APPROVER: () => import('./ChooseApprover'),
};
