import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { showSystemAlert } from './overlays';

/** Shows a message that the user has to confirm before going on. */
export function announce(content: string, note?: string) {
  const { formatMessage } = getIntl();
  showSystemAlert({
    title: formatMessage(Messages.announcement),
    content,
    note,
    okButtonText: formatMessage(Messages.ok),
    isSingle: true,
  });
}
