import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { showSystemAlert } from './overlays';

function write(content: string, note?: string) {
  const { formatMessage } = getIntl();
  return {
    title: formatMessage(Messages.announcement),
    content,
    note,
    okButtonText: formatMessage(Messages.ok),
  };
}

/** Shows a message that the user has to confirm before going on. It is left out while another one is open. */
export const announce = (content: string, note?: string) =>
  showSystemAlert({ ...write(content, note), isSingle: true });

/** For what nobody may miss, whatever else is open. */
export const announceAnyway = (content: string) => showSystemAlert(write(content));
