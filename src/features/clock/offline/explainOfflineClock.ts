import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/clock';
import { Messages as Common } from '@/messages/common';
import { showSystemAlert } from '@/services/notices/overlays';

/** Explains what happens to a clock event that is kept on the device. */
export function explainOfflineClock() {
  const { formatMessage } = getIntl();
  showSystemAlert({
    title: formatMessage(Messages.offline_timesheet),
    content: formatMessage(Messages.offline_timesheet_explain),
    okButtonText: formatMessage(Common.ok),
    isSingle: true,
  });
}
