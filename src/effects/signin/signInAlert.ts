import { getIntl, type MessageEntry } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { showSystemAlert } from '@/services/notices/overlays';

interface Words {
  readonly title?: MessageEntry;
  readonly content?: string;
  readonly note?: string;
}

/** By default, says that the request has failed and should be tried again. */
export function showSignInAlert({ title = Common.sorry_somethingwrong, content, note }: Words = {}) {
  const { formatMessage } = getIntl();
  showSystemAlert({
    title: formatMessage(title),
    content: content || formatMessage(Common.something_wrong),
    note,
    okButtonText: formatMessage(Common.close),
    isSingle: true,
  });
}
