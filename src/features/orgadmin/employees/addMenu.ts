import { Platform } from 'react-native';
import { Messages } from '@/messages/employees';
import { gotoRoute } from '@/services/navigation';
import { isUserManager } from '@/services/session/roles';
import type { Organization } from '@/state';
import { offerActions } from '@/ui/showActionSheet';

async function addFromContacts(tabEmployeeId: string) {
  const { getAllContacts } = await import('@/services/device/contacts');
  // Users who refuse the permission have already been told what it is for.
  const data = await getAllContacts().catch(() => undefined);
  if (data) gotoRoute('SELECT_CONTACT_SCREEN', { data, tabEmployeeId });
}

/** Offers the ways to add employees that are open to this user. */
export const showAddMenu = (componentId: string, organization?: Organization) =>
  offerActions([
    { label: Messages.add_employee, onPress: () => gotoRoute('ADD_EMPLOYEE') },
    {
      label: Messages.add_from_contact,
      // Browsers have no contacts.
      onPress: Platform.OS !== 'web' && (() => addFromContacts(componentId)),
    },
    {
      label: Messages.invite_by_link,
      onPress: isUserManager(organization) && (() => gotoRoute('SHARE_LINK_SCREEN')),
    },
  ]);
