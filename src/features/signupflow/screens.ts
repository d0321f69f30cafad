import type { ScreenTable } from '@/services/navigation/screenTable';

export const screens: ScreenTable = {
  INTRO: () => import('./Intro'),
  JOIN_YOUR_TEAM: () => import('./JoinYourTeam'),
  PERMISSION_ASKING: () => import('./PermissionAsking'),
  UPDATE_COMPANY_INFO: () => import('./company/CompanyForm'),
  MODAL_ORGANIZATION_HOXLY: () => import('./wizard/Wizard'),
  MODAL_ADD_ITEM: () => import('./wizard/ItemForm'),
  MODAL_LIST_ITEM: () => import('./wizard/AccessGroups'),
};
