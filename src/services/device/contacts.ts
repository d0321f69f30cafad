import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/contacts';
import { contacts } from '@/platform/device/contacts';
import type { DeviceContact } from '@/platform/device/contacts.types';
import { links } from '@/platform/links';
import { showSystemConfirm } from '../notices/overlays';

interface ContactInfo {
  readonly key: 'phone' | 'email';
  readonly value: string;
}

/** Someone from the phone's address book who can be invited. */
export interface ContactEntry {
  readonly id: string;
  readonly name: string;
  /** The phone numbers, then the e-mail addresses. */
  readonly infos: readonly ContactInfo[];
  /** Whether the user has to choose between several phone numbers or e-mail addresses. */
  readonly need_select: boolean;
}

function offerSettings() {
  const { formatMessage } = getIntl();
  showSystemConfirm({
    title: formatMessage(Common.you_not_have_permission_for_this_action),
    content: formatMessage(Messages.required_permission_contact),
    leftButtonText: formatMessage(Messages.open_setting),
    onPressLeftButton: () => void links.openAppSettings(),
    rightButtonText: formatMessage(Common.cancel),
    cancelable: false,
  });
}

async function isAllowed() {
  const held = await contacts.permission.check();
  const status = held === 'denied' ? await contacts.permission.request() : held;
  if (status === 'denied' || status === 'blocked') offerSettings();
  return status === 'granted';
}

const toEntry = ({ id, name, phones, emails }: DeviceContact): ContactEntry => ({
  id,
  name,
  infos: [
    ...phones.map(value => ({ key: 'phone', value }) as const),
    ...emails.map(value => ({ key: 'email', value }) as const),
  ],
  need_select: phones.length > 1 || emails.length > 1,
});

/**
 * All contacts that have a name and a phone number or an e-mail address. Rejects without permission; the
 * caller need not report that.
 */
export async function getAllContacts(): Promise<readonly ContactEntry[]> {
  if (!(await isAllowed())) throw new Error('No permission to read the contacts');
  return (await contacts.list()).map(toEntry).filter(({ name, infos }) => name.trim() && infos.length > 0);
}
