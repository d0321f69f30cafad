import { useDispatch, useSelector } from 'react-redux';
import { attempt } from '@/effects/attempt';
import { Messages } from '@/messages/accounttab';
import { otherTabs } from '@/platform/app/otherTabs';
import { askIfSure } from '@/services/notices/ask';
import { actions, selectors } from '@/state';
import { useIntl } from '@/ui/intl';

/** Asks first, and says what the logout costs. */
export function useLogout() {
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  const hasWaitingClocks = useSelector(selectors.hasWaitingClocks);
  return async () => {
    const content = [
      Messages.logout_confirm_msg,
      ...((await attempt(otherTabs.areOpen, false)) ? [Messages.logout_other_tabs] : []),
      ...(hasWaitingClocks ? [Messages.logout_clocks_wait] : []),
    ];
    if (await askIfSure(content.map(line => formatMessage(line)).join('\n'))) dispatch(actions.logout());
  };
}
