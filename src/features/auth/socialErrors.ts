import { Messages } from '@/messages/auth';
import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { apple } from '@/platform/signIn/apple';
import { announce } from '@/services/notices/announce';
import { explainFailure, isLost } from '@/services/notices/failures';
import { showSystemAlert } from '@/services/notices/overlays';
import { explainAuthError, getAuthErrorCode } from '@/services/session/authErrors';
import type { AccountRefusal } from '@/services/session/identityToolkit';
import { getSignInMethods } from './providerAccounts';

export const isKnownOtherwise = (error: unknown): error is AccountRefusal =>
  getAuthErrorCode(error) === 'auth/account-exists-with-different-credential';

/** The method by which an e-mail address signed in before. */
async function findMethod(email = '') {
  const methods = email ? await getSignInMethods(email).catch(() => []) : [];
  if (methods.includes('google.com')) return 'Google (Gmail)';
  if (methods.includes('apple.com') && apple.isAvailable()) return 'Apple';
  if (methods.includes('password')) return 'Email+Password';
  return getIntl().formatMessage(Messages.other_method).toLowerCase();
}

export async function tellOtherMethod({ email }: AccountRefusal) {
  const provider_name = await findMethod(email);
  const { formatMessage } = getIntl();
  return () =>
    showSystemAlert({
      title: formatMessage(Messages.verification_failed),
      content: formatMessage(Messages.signed_in_other_credential, { provider_name }),
      okButtonText: formatMessage(Common.ok),
    });
}

/** The providers' own messages name the cause, if only in English. */
export function tellSocialError(error: unknown) {
  const own = error instanceof Error && !isLost(error) ? error.message : '';
  announce(explainAuthError(error) || own || explainFailure(error));
}
