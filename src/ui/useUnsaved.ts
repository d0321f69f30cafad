import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/dialogs';
import { back } from '@/services/navigation';
import { askWhether } from '@/services/notices/ask';
import { useBackKey } from './useBackKey';

/** Closes a screen with what somebody has entered and not sent, if they are sure. */
export async function askAndDiscard(componentId: string) {
  const { formatMessage } = getIntl();
  const isSure = await askWhether({
    title: formatMessage(Messages.discard_question),
    content: formatMessage(Messages.discard_loss),
    leftButtonText: formatMessage(Messages.discard),
    rightButtonText: formatMessage(Messages.keep_editing),
    danger: true,
  });
  if (isSure) back(componentId);
}

/** Asks before a screen closes over what somebody has entered and not sent. */
export function useUnsaved(componentId: string, isUnsaved: boolean) {
  const leave = () => void askAndDiscard(componentId);
  useBackKey(componentId, isUnsaved ? leave : undefined);
}
