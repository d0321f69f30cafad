import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/map';
import { showSystemAlert } from '@/services/notices/overlays';

/** Explains what to do if the phone doesn't report its position. */
export function explainLocation() {
  const { formatMessage } = getIntl();
  showSystemAlert({
    title: formatMessage(Messages.share_location_on_hoxly),
    content: formatMessage(Messages.location_guide),
    okButtonText: formatMessage(Common.ok),
  });
}
