/*
 * Shows a notice about an outdated version in a `DialogCard` without children, so there is no
 * button to answer with.
 */
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/dialogs';
import { useIntl } from '../intl';
import { DialogCard } from './DialogCard';

export default function ConfirmUpdateModal() {
  const { formatMessage } = useIntl();
  return (
    <DialogCard
      title={formatMessage(Common.announcement)}
      content={formatMessage(Messages.version_outdated)}
    />
  );
}
