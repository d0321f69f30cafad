import { useDispatch, useSelector } from 'react-redux';
import { Messages } from '@/messages/accounttab';
import { Messages as Common } from '@/messages/common';
import { showSystemConfirm } from '@/services/notices/overlays';
import { actions, selectors } from '@/state';
import { useIntl } from '@/ui/intl';

/** Asks first. */
export function useLogout() {
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  const hasWaitingClocks = Object.keys(useSelector(selectors.getOfflineTimeSheetData)).length > 0;
  const question = formatMessage(Messages.logout_confirm_msg);
  return () =>
    showSystemConfirm({
      title: formatMessage(Common.announcement),
      content: hasWaitingClocks ? `${question}\n${formatMessage(Messages.logout_clocks_wait)}` : question,
      leftButtonText: formatMessage(Common.agree).toUpperCase(),
      onPressLeftButton: () => dispatch(actions.logout()),
      rightButtonText: formatMessage(Common.cancel).toUpperCase(),
      modalType: 'warning',
      danger: true,
      cancelable: false,
    });
}
