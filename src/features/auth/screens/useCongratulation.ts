/*
 * Gives the caller a function to run with the reply to a successful sign-up. It records the event
 * and shows a success dialog, whose button starts the new session with the tokens from that reply.
 */
import { enterNew } from '@/effects/session/enterSession';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/signIn';
import { showSystemConfirm } from '@/services/notices/overlays';
import { eventTrack } from '@/services/reporting/analytics';
import type { SignUpReply } from '@/state';
import { useIntl } from '@/ui/intl';

/** Can't be dismissed, because the only way to continue is in the new workplace. */
export function useCongratulation() {
  const { formatMessage } = useIntl();
  return ({ api_token, token, refresh_token }: SignUpReply) => {
    // Counted when the dialog is shown, whether or not its button is pressed later.
    eventTrack('SignUp Successful');
    showSystemConfirm({
      title: formatMessage(Messages.congratulation_on_successful_registration),
      content: `${formatMessage(Messages.content_register_success)}\n\n${formatMessage(Messages.content_go_home)}`,
      modalType: 'success',
      leftButtonText: formatMessage(Common.agree),
      // `api_token` takes precedence, and `token` is used only if the first is null or undefined.
      onPressLeftButton: () => enterNew(api_token ?? token ?? '', refresh_token),
      cancelable: false,
    });
  };
}
