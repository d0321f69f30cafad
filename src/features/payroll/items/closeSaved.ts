import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { back } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';

/** Closes a form whose entry the service has accepted. */
export function closeSaved(componentId: string, isNew: boolean) {
  back(componentId);
  showBriefMessage(getIntl().formatMessage(isNew ? Messages.Add_success : Messages.Edit_success));
}
