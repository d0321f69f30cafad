/*
 * Asks for confirmation, posts the removal of a login device and, once that has been sent, tells
 * the stored records that the device is gone. The hook returns one async function that does this
 * in order. A refusal ends in a brief message and reports no removal.
 */
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/security';
import { tellRemoved } from '@/records/stored';
import { useSubmit } from '@/records/useSubmit';
import { showBriefMessage } from '@/services/notices';
import { askIfSure } from '@/services/notices/ask';
import { behindSpinner } from '@/services/notices/overlays';
import { postRemoval } from '@/services/rest/postRemoval';
import { useIntl } from '@/ui/intl';
import type { LoginDevice } from './records';

/**
 * Only 'mobile' gets the mobile path. Any other type falls through to the web one, so a further
 * kind of device needs its own case here.
 */
const pathOf = ({ type }: LoginDevice) =>
  type === 'mobile' ? 'employee/delete-mobile-timekeeper' : 'employee/delete-web-timekeeper';

/** Ends the session of another device, if the user is sure. */
export function useDeviceLogout() {
  const { formatMessage } = useIntl();
  const { submit } = useSubmit();
  return async (device: LoginDevice) => {
    const question = formatMessage(Messages.log_out_device);
    if (!(await askIfSure(question, Common.announcement, device.name))) return;
    await submit(() => behindSpinner(postRemoval(pathOf(device), { id: device.id })), {
      onSent() {
        tellRemoved('loginDevice', device.id);
        showBriefMessage(formatMessage(Messages.log_out_success));
      },
      onRefused: () => showBriefMessage(formatMessage(Messages.log_out_wrong)),
    });
  };
}
