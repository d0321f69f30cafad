import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/employees';
import { isRegistered } from '@/platform/navigation';
import { gotoRoute } from '@/services/navigation';
import { isUserManager } from '@/services/session/roles';
import type { Organization } from '@/state';
import { showActionSheet } from '@/ui/showActionSheet';

async function addFromContacts(tabEmployeeId: string) {
  const { getAllContacts } = await import('@/services/device/contacts');
  // Users who refuse the permission have already been told what it is for.
  const data = await getAllContacts().catch(() => undefined);
  if (data) gotoRoute('SELECT_CONTACT_SCREEN', { data, tabEmployeeId });
}

/** Offers the ways to add employees that are open to this user. */
export async function showAddMenu(componentId: string, organization?: Organization) {
  const ways = [
    { label: Messages.add_employee, screen: 'ADD_EMPLOYEE', go: () => gotoRoute('ADD_EMPLOYEE', {}) },
    {
      label: Messages.add_from_contact,
      screen: 'SELECT_CONTACT_SCREEN',
      go: () => addFromContacts(componentId),
    },
    {
      label: Messages.invite_by_link,
      screen: 'SHARE_LINK_SCREEN',
      go: () => gotoRoute('SHARE_LINK_SCREEN'),
      isClosed: !isUserManager(organization),
    },
  ].filter(({ screen, isClosed }) => isRegistered(screen) && !isClosed);
  const options = ways.map(({ label }) => getIntl().formatMessage(label));
  const chosen = await showActionSheet({ options });
  if (chosen !== undefined) await ways[chosen]?.go();
}
