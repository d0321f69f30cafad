import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/files';
import { share as shareContent } from '@/platform/links/share';
import { showBriefMessage } from '../notices';
import { notify } from '../reporting/crashReporter';

/** Offers a text, a link or a file on this device to other apps. `title` says what a link leads to. */
export async function share(content: string, title?: string) {
  const { formatMessage } = getIntl();
  try {
    if ((await shareContent(content, title)) === 'copied')
      showBriefMessage(formatMessage(Messages.link_copied));
  } catch (error) {
    notify(error);
    showBriefMessage(formatMessage(Common.something_wrong));
  }
}
