import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { links } from '@/platform/links';
import { showBriefMessage } from './notices';

/** Leads out of the app, and says so when nothing on the device can open the address. */
export async function openLink(url: string) {
  if (!(await links.open(url))) showBriefMessage(getIntl().formatMessage(Messages.action_fail));
}
