import { Platform } from 'react-native';
import { forManagers, type ScreenTable } from '@/services/navigation/screenTable';
import type { ItemChoiceProps } from './props';

/** From outside come names only: what to load, and what a choice does, is for the app to say. */
const readNames = ({ title, items }: Readonly<Record<string, unknown>>): ItemChoiceProps => ({
  title: typeof title === 'string' ? title : undefined,
  items: (Array.isArray(items) ? items : []).flatMap((item, id) =>
    typeof item?.name === 'string' ? { id, name: item.name } : [],
  ),
});

export const screens = {
  INTRO: () => import('./Intro'),
  JOIN_YOUR_TEAM: () => import('./JoinYourTeam'),
  PERMISSION_ASKING: () => import('./PermissionAsking'),
  UPDATE_COMPANY_INFO: () => import('./company/CompanyForm'),
  MODAL_ORGANIZATION_HOXLY: () => import('./wizard/Wizard'),
  MODAL_ADD_ITEM: () => import('./wizard/ItemForm'),
  MODAL_LIST_ITEM: () => import('./wizard/AccessGroups'),
  SHARE_LINK_SCREEN: { load: () => import('./people/InviteLink'), read: forManagers },
  APPROVAL_SHARE_LINK_REQUEST: { load: () => import('./people/JoinRequests'), read: forManagers },
  MODAL_ONBOARDING_STEP: { load: () => import('./FirstSteps'), read: forManagers },
  GENERAL_SELECT_ITEMS: { load: () => import('./ItemChoice'), read: readNames },
  BOOK_A_CONSULTATION: { load: () => import('./Consultation'), read: () => ({}) },
  // Browsers have no contacts.
  ...(Platform.OS !== 'web' && {
    SELECT_CONTACT_SCREEN: () => import('./people/PickContacts'),
    ADD_FROM_CONTACT_SCREEN: () => import('./people/AddContacts'),
  }),
  SELECT_CONTACT_PHONE_EMAIL_MODAL: () => import('./people/SelectContactModal'),
} satisfies ScreenTable;
