import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { links } from '@/platform/links';
import { showBriefMessage } from '../notices';

/** Opens a link outside the app, or tells the user that nothing on the device can open it. */
export async function openLink(url: string) {
  if (!(await links.open(url))) showBriefMessage(getIntl().formatMessage(Messages.action_fail));
}
