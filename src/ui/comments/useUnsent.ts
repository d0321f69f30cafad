/*
 * Takes over the back key while a comment is unsent, and goes back only after the user has agreed
 * to discard it.
 */
import { useContext } from 'react';
import { Messages } from '@/messages/comments';
import { Messages as Common } from '@/messages/common';
import { back } from '@/services/navigation';
import { askWhether } from '@/services/notices/ask';
import { useIntl } from '../intl';
import { Discussion } from '../pages/discussion';
import { useBackKey } from '../useBackKey';

/** Asks before the page closes over a comment that was written and not sent. */
export function useUnsent(isUnsent: boolean) {
  const { formatMessage } = useIntl();
  const { componentId } = useContext(Discussion);
  async function leave() {
    const isSure = await askWhether({
      title: formatMessage(Common.announcement),
      content: formatMessage(Messages.discard_comment),
      leftButtonText: formatMessage(Common.agree),
      rightButtonText: formatMessage(Common.cancel),
    });
    // Any falsy answer leaves the page open, with the comment still in it.
    if (isSure) back(componentId);
  }
  // The handler is there only while something is unsent; otherwise `undefined` is passed and no
  // question is asked.
  useBackKey(componentId, isUnsent ? () => void leave() : undefined);
}
