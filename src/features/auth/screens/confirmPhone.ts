/*
 * Stops a malformed Vietnamese number with a notice and puts every other number before the user in
 * a dialog. `onConfirm` runs only when the dialog's left button is pressed, so nothing is sent
 * from here.
 */
import { Keyboard } from 'react-native';
import { Messages as Account } from '@/messages/account';
import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/signIn';
import { announce } from '@/services/notices/announce';
import { showSystemConfirm } from '@/services/notices/overlays';
import { isVietnamesePhoneNumber } from '@/services/words/phoneNumber';

/** Lets the user check a phone number before a code is sent to it. */
export function confirmPhone(dialCode: string, phone: string, onConfirm: () => void) {
  const { formatMessage } = getIntl();
  Keyboard.dismiss();
  // Dial code 84 alone has a format check; with '1', any text reaches the dialog.
  if (dialCode === '84' && !isVietnamesePhoneNumber(phone))
    return announce(formatMessage(Account.is_not_phone_number));
  // One leading zero is dropped: '84' with '0901000002' shows as "(+84) 901000002".
  showSystemConfirm({
    title: `(+${dialCode}) ${phone.replace(/^0/, '').trim()}`,
    content: formatMessage(Messages.confirm_phone_number),
    leftButtonText: formatMessage(Common.confirm),
    onPressLeftButton: onConfirm,
    rightButtonText: formatMessage(Common.edit),
    cancelable: false,
  });
}
