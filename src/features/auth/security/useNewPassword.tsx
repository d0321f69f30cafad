/*
 * Offers to set a password, lets the user choose a contact, has a code sent there and opens the
 * screen that asks for it. The returned function puts the question, `chooseContact` shows the
 * contacts in a modal, and `sendCode` posts the request. The code's type, the code itself if the
 * reply holds one, and the organization travel on as props of the next screen.
 */
import { useSelector } from 'react-redux';
import { showSignInAlert } from '@/effects/signin/signInAlert';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/security';
import { back, gotoRoute } from '@/services/navigation';
import { askWhether } from '@/services/notices/ask';
import { postRequest } from '@/services/rest/restClient';
import { handleDefaultEmail, handleDefaultPhone } from '@/services/words/text';
import { type Organization, selectors } from '@/state';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { VerificationMethods } from '../VerificationMethods';
import { withSpinner } from '../withSpinner';

/** Sends a code to the chosen contact, and opens the screen that asks for it. */
const sendCode = (organization: Organization, provider: 'phone' | 'email') =>
  withSpinner(async () => {
    const request = { provider, stage: 'validate', type: 'set-password' };
    const { data } = await postRequest('auth/verification', request);
    // Navigation is handed back as a function instead of being run here, which leaves it to
    // withSpinner to call it after the request.
    return () => {
      // Leaves the modal with the contacts first, whether or not the reply has data, so neither
      // the alert nor the next screen is opened from on top of it.
      back();
      if (!data) return showSignInAlert();
      // A numeric phone_code such as 84 is passed on as '84'. Undefined has to stay undefined:
      // String would make it the word 'undefined', and the default of '' on the next screen would
      // not apply.
      const { phone_code, shop_obj } = organization;
      gotoRoute('NEW_FORGOT_PASSWORD', {
        provider,
        otp_type: data.otp_type,
        otp: data.otp,
        contact: organization[provider],
        user: organization,
        shop: shop_obj,
        phone_code: phone_code === undefined ? undefined : String(phone_code),
        isSetPassword: true,
      });
    };
  });

/** Leads to the first password of the account: only those who get its messages may set one. */
export function useNewPassword() {
  const { formatMessage } = useIntl();
  const organization = useSelector(selectors.getUserOrganization);

  function chooseContact(account: Organization) {
    // One usable contact is enough for the text about verification. The list of methods is
    // rendered in either case.
    const isReachable = handleDefaultPhone(account.phone) || handleDefaultEmail(account.email);
    const text = isReachable ? Messages.identity_verification_text : Messages.no_verification_method;
    gotoRoute('CUSTOM_ALERT_MODAL', {
      title: formatMessage(Messages.identity_verification),
      content: (
        <>
          <Text align="center">{formatMessage(text)}</Text>
          <VerificationMethods user={account} onChoose={provider => void sendCode(account, provider)} />
        </>
      ),
      okButtonText: formatMessage(Common.cancel),
    });
  }

  return async () => {
    const isWanted = await askWhether({
      title: formatMessage(Common.announcement),
      content: formatMessage(Messages.announcement_login_password),
      modalType: 'warning',
      leftButtonText: formatMessage(Messages.set_now),
      rightButtonText: formatMessage(Common.close),
      cancelable: false,
    });
    // Without an organization in the state there is no contact to offer, so even a yes opens
    // nothing.
    if (isWanted && organization) chooseContact(organization);
  };
}
