import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/requestDetail';
import { clipboard } from '@/platform/device/clipboard';
import { showBriefMessage } from '@/services/notices';
import { tellFailure } from '@/services/notices/failures';

/** Puts a text on the clipboard, and says so. */
export const copyText = (text: string) =>
  clipboard.copy(text).then(
    () => showBriefMessage(getIntl().formatMessage(Messages.copy_to_clipboard_success)),
    error => tellFailure(error, true),
  );
