import { Messages } from '@/messages/dialogs';
import { back } from '@/services/navigation';
import { askWhether } from '@/services/notices/ask';
import { useIntl } from './intl';
import { useBackKey } from './useBackKey';

/** Asks before a screen closes over what somebody has entered and not sent. */
export function useUnsaved(componentId: string, isUnsaved: boolean) {
  const { formatMessage } = useIntl();
  async function leave() {
    const isSure = await askWhether({
      title: formatMessage(Messages.discard_question),
      content: formatMessage(Messages.discard_loss),
      leftButtonText: formatMessage(Messages.discard),
      rightButtonText: formatMessage(Messages.keep_editing),
      danger: true,
    });
    if (isSure) back(componentId);
  }
  useBackKey(componentId, isUnsaved ? leave : undefined);
}
