/*
 * Fills the common alert with the texts for an invalid verification code, and passes on the id of
 * the screen but no handler for the button.
 */
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/dialogs';
import { useIntl } from '../intl';
import CustomAlertModal from './CustomAlertModal';

export default function WrongVerificationCodeModal({ componentId }: { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  return (
    <CustomAlertModal
      componentId={componentId}
      title={formatMessage(Messages.code_invalid_title)}
      content={formatMessage(Messages.code_invalid)}
      okButtonText={formatMessage(Common.agree)}
    />
  );
}
