import { useDispatch } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/offlineClock';
import { hideOfflineSyncingDialog } from '@/services/notices/overlays';
import { actions } from '@/state';
import { DialogButtonPair } from '@/ui/dialogs/DialogButtonPair';
import { DialogCard } from '@/ui/dialogs/DialogCard';
import { useIntl } from '@/ui/intl';

/** Offers to send the records that wait on the device. */
export default function OfflineSyncingDialog() {
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();

  function syncAll() {
    dispatch(actions.syncOfflineTimeSheet({ isAll: true }));
    hideOfflineSyncingDialog();
  }

  return (
    <DialogCard
      title={formatMessage(Messages.sync_offline_dialog_title)}
      content={formatMessage(Messages.sync_offline_dialog_description)}
    >
      <DialogButtonPair
        confirmButtonTitle={formatMessage(Messages.sync_all)}
        onOK={syncAll}
        cancelButtonTitle={formatMessage(Common.later)}
        onCancel={hideOfflineSyncingDialog}
      />
    </DialogCard>
  );
}
