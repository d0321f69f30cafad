import { useDispatch } from 'react-redux';
import { attempt } from '@/effects/attempt';
import { hasWaitingClocks } from '@/effects/waitingClocks';
import { Messages } from '@/messages/accounttab';
import { otherTabs } from '@/platform/app/otherTabs';
import { askIfSure } from '@/services/notices/ask';
import { actions } from '@/state';
import { useIntl } from '@/ui/intl';

/** Asks first, and says what the logout costs. */
export function useLogout() {
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  return async () => {
    const content = [
      Messages.logout_confirm_msg,
      ...((await attempt(otherTabs.areOpen, false)) ? [Messages.logout_other_tabs] : []),
      ...((await hasWaitingClocks()) ? [Messages.logout_clocks_wait] : []),
    ];
    if (await askIfSure(content.map(line => formatMessage(line)).join('\n'))) dispatch(actions.logout());
  };
}
