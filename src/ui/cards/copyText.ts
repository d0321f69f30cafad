import { getIntl, type MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/requestDetail';
import { clipboard } from '@/platform/device/clipboard';
import { showBriefMessage } from '@/services/notices';
import { tellFailure } from '@/services/notices/failures';

/** Puts a text on the clipboard, and says so. */
export const copyText = (text: string, notice: MessageEntry = Messages.copy_to_clipboard_success) =>
  clipboard.copy(text).then(
    () => showBriefMessage(getIntl().formatMessage(notice)),
    error => tellFailure(error, true),
  );
