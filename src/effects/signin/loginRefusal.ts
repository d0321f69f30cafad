/*
 * Tells a user why the service has refused the login, and blanks the stored token and user id. The
 * reason is looked up by error_type: a known one gets a dialog that leads back to the phone
 * number, any other just the general alert.
 */
import { Messages } from '@/messages/auth';
import { getIntl, type MessageEntry } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { storage } from '@/platform/storage';
import { gotoPhoneInput } from '@/services/navigation';
import { showSystemAlert } from '@/services/notices/overlays';
import { keepToken } from '@/services/session/tokenStore';
import { StorageKeys } from '@/services/storageKeys';
import type { SignInReply } from '@/state';
import { attempt } from '../attempt';
import { showSignInAlert } from './signInAlert';

/** Why the service refuses somebody with a correct code, and the label of the dialog's button. */
const refusals: Readonly<Record<string, readonly [reason: MessageEntry, button: MessageEntry]>> = {
  'register-require': [Messages.require_regist_account, Common.ok],
  'shop-not-found': [Messages.require_shop_username, Common.close],
  'organization-require': [Messages.user_not_belong_to_shop, Common.close],
};

export function tellLoginRefusal({ error_type = '' }: SignInReply) {
  // Neither write is awaited, so the dialog does not wait for storage.
  void attempt(() => keepToken('USER_TOKEN', ''));
  void attempt(() => storage.setItem(StorageKeys.USER_ID, ''));
  const refusal = refusals[error_type];
  if (!refusal) return showSignInAlert({ title: Messages.login_failed });
  const { formatMessage } = getIntl();
  const [reason, button] = refusal;
  showSystemAlert({
    title: formatMessage(Messages.login_failed),
    content: formatMessage(reason),
    okButtonText: formatMessage(button),
    // The screen changes only on this press, so the reason can be read first.
    onPressOkButton: () => gotoPhoneInput({ type: 'replace' }),
    isSingle: true,
  });
}
