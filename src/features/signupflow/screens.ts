import { Platform } from 'react-native';
import { forLeaders, type ScreenTable } from '@/services/navigation/screenTable';

export const screens: ScreenTable = {
  INTRO: () => import('./Intro'),
  JOIN_YOUR_TEAM: () => import('./JoinYourTeam'),
  PERMISSION_ASKING: () => import('./PermissionAsking'),
  UPDATE_COMPANY_INFO: () => import('./company/CompanyForm'),
  MODAL_ORGANIZATION_HOXLY: () => import('./wizard/Wizard'),
  MODAL_ADD_ITEM: () => import('./wizard/ItemForm'),
  MODAL_LIST_ITEM: () => import('./wizard/AccessGroups'),
  SHARE_LINK_SCREEN: { load: () => import('./people/InviteLink'), read: forLeaders },
  APPROVAL_SHARE_LINK_REQUEST: { load: () => import('./people/JoinRequests'), read: forLeaders },
  BOOK_A_CONSULTATION: { load: () => import('./Consultation'), read: () => ({}) },
  // Browsers have no contacts.
  ...(Platform.OS !== 'web' && {
    SELECT_CONTACT_SCREEN: () => import('./people/PickContacts'),
    ADD_FROM_CONTACT_SCREEN: () => import('./people/AddContacts'),
  }),
};
