/*
 * Returns a function that opens an alert with the user's verification methods. Choosing one
 * requests a code for a forgotten password, and the reply decides between the screen for a new
 * password and an error alert.
 */
import { showSignInAlert } from '@/effects/signin/signInAlert';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/signIn';
import { back, gotoRoute } from '@/services/navigation';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import type { SecondStep } from '../secondStep';
import { VerificationMethods } from '../VerificationMethods';
import { withSpinner } from '../withSpinner';
import { askForCode } from './askForCode';

/** Lets the user choose how to get a new password. */
export function useForgottenPassword(step: SecondStep) {
  const { formatMessage } = useIntl();
  const { phone_code, data } = step;
  const { user, shop } = data;

  const choose = (provider: 'phone' | 'email') =>
    void withSpinner(async () => {
      const { data: sent } = await askForCode(step, { provider, user_id: user.id, type: 'forgot-password' });
      return () => {
        // The choice is closed first in both outcomes, so that this call can't close the alert or
        // screen opened next.
        back();
        // A reply without data has no code to continue with; the user can open the choice again
        // and retry.
        if (!sent) return showSignInAlert();
        const { otp_type } = sent;
        // The channel is also the key of the contact: 'email' picks `user.email`.
        const contact = user[provider];
        gotoRoute('NEW_FORGOT_PASSWORD', { provider, otp_type, contact, user, shop, phone_code });
      };
    });

  return () =>
    gotoRoute('CUSTOM_ALERT_MODAL', {
      title: formatMessage(Messages.you_forgot_password),
      content: (
        <>
          <Text align="center">{formatMessage(Messages.choose_verification_method_to_get_password)}</Text>
          <VerificationMethods user={user} onChoose={choose} />
        </>
      ),
      okButtonText: formatMessage(Common.cancel),
    });
}
