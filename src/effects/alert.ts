import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { showSystemConfirm } from '@/services/notices/overlays';
import type { Taken } from '@/state';

/** The dialog can only be closed with a button, so it always has at least one. */
export function showAlert({ payload }: Taken<'SHOW_MODAL'>) {
  const { formatMessage } = getIntl();
  const { title, content, okButton, okButtonText, cancelButton, cancelButtonText } = payload;
  const hasCancel = cancelButton || cancelButtonText;
  const hasOk = okButton || okButtonText || !hasCancel;
  showSystemConfirm({
    title,
    content,
    leftButtonText: hasOk ? okButtonText || formatMessage(Messages.ok) : undefined,
    onPressLeftButton: okButton,
    rightButtonText: hasCancel ? cancelButtonText || formatMessage(Messages.cancel) : undefined,
    onPressRightButton: cancelButton,
    cancelable: false,
  });
}
