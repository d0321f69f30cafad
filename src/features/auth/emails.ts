/*
 * Has the service send two kinds of e-mail: one to reset a password and one to verify an address.
 * The first starts with a form that asks for the address, the second with a warning that offers to
 * send the message again. Both requests run under `withSpinner` and hand it a function that tells
 * the user how it went.
 */
import { Messages } from '@/messages/auth';
import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { gotoRoute } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { announce } from '@/services/notices/announce';
import { showSystemConfirm } from '@/services/notices/overlays';
import { postRequest } from '@/services/rest/restClient';
import type { SignInReply } from '@/state';
import { type SignInFlow, track } from './signInFlow';
import { withSpinner } from './withSpinner';

const sendResetPasswordEmail = (email: string) =>
  withSpinner(async () => {
    const { data } = await postRequest('auth/send-reset-password-email', { email });
    // The presence of `data` alone decides between success and another try; its content isn't
    // read.
    const message = data ? Messages.reset_password_sent : Messages.please_try_again;
    return () => announce(getIntl().formatMessage(message));
  });

export function onForgotPass(flow: SignInFlow, defaultValue?: string) {
  track(flow, 'Press forgot password');
  const label = getIntl().formatMessage(Common.email);
  // The `key` of the input is also the name under which `onFinish` receives the text, so the two
  // have to change together.
  gotoRoute('MODAL_INPUT_INFO', {
    inputArray: [{ key: 'email_modal', label, keyboardType: 'email-address', required: true, defaultValue }],
    onFinish: ({ email_modal = '' }) => void sendResetPasswordEmail(email_modal),
  });
}

/** The service expects its own reply back, unchanged. */
const resendVerificationEmail = (reply: SignInReply) =>
  withSpinner(async () => {
    const { data } = await postRequest('auth/send-verification-email', reply);
    const message = data ? Messages.verification_email_resent : Messages.please_try_again;
    return () => showBriefMessage(getIntl().formatMessage(message));
  });

/**
 * The reply that reported the unverified address is held by the button's handler until it is
 * pressed, because the request needs it as its body. The other button has no handler and sends
 * nothing.
 */
export function showEmailNotVerified(reply: SignInReply) {
  const { formatMessage } = getIntl();
  showSystemConfirm({
    title: formatMessage(Messages.verification_failed),
    content: formatMessage(Messages.your_email_not_verify),
    modalType: 'warning',
    leftButtonText: formatMessage(Messages.resend),
    onPressLeftButton: () => void resendVerificationEmail(reply),
    rightButtonText: formatMessage(Common.cancel),
  });
}
