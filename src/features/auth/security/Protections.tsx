/*
 * Lists login methods, password and screen lock, each with a pill that tells whether it is set and
 * a press that leads to where it is changed. The first two are judged by the items of the caller's
 * security record, the third by the lock that readLock loads separately. The rows are plain data,
 * turned into SecurityRow elements in one place.
 */
import { readLock } from '@/effects/session/appLock';
import { IconLoginMethod, IconLoginPassword, IconPasswordLock } from '@/icons/security';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/security';
import { useStored } from '@/records/stored';
import { useLoad } from '@/records/useLoad';
import { gotoRoute } from '@/services/navigation';
import { askWhether } from '@/services/notices/ask';
import { theme } from '@/theme';
import { StatusPill } from '@/ui/cards/StatusPill';
import { useIntl } from '@/ui/intl';
import { LinedCard } from './LinedCard';
import { hasBothContacts } from './records';
import { SecurityRow } from './SecurityRow';
import { useNewPassword } from './useNewPassword';

/**
 * Returns a function that asks first and opens the change screen only on consent. The hook itself
 * runs during rendering, the question only on a press.
 */
function usePasswordChange() {
  const { formatMessage } = useIntl();
  return async () => {
    const isWanted = await askWhether({
      title: formatMessage(Common.announcement),
      content: formatMessage(Messages.announcement_change_password),
      modalType: 'warning',
      leftButtonText: formatMessage(Messages.change_now),
      rightButtonText: formatMessage(Common.close),
      cancelable: false,
    });
    if (isWanted) gotoRoute('MODAL_CHANGE_PASSWORD');
  };
}

/** What protects the account, and where to change it. */
export function Protections({ items }: { readonly items: readonly string[] }) {
  const { formatMessage } = useIntl();
  const lock = useLoad(readLock, 'lock');
  // The lock does not come with the items, so it has to be read again by itself when PinScreen
  // reports a change.
  useStored('protection', lock.retry);
  const setPassword = useNewPassword();
  const changePassword = usePasswordChange();
  // Decides both the pill and the press: an account with a password is asked whether to change it,
  // one without goes straight to setting the first.
  const hasPassword = items.includes('password');
  // A lock that is still loading, or that could not be read, shows as not set. Both contacts are
  // needed for the first row, so ["email"] alone leaves it waiting.
  const rows = [
    {
      icon: <IconLoginMethod />,
      title: Messages.account_protection_login_method,
      note: Messages.account_protection_login_method_detail,
      isSet: hasBothContacts(items),
      onPress: () => gotoRoute('LOGIN_METHOD'),
    },
    {
      icon: <IconLoginPassword />,
      title: Messages.account_protection_login_password,
      note: Messages.account_protection_login_password_detail,
      isSet: hasPassword,
      onPress: hasPassword ? changePassword : setPassword,
    },
    {
      icon: <IconPasswordLock color={theme.colorSecondary} />,
      title: Messages.account_protection_lock_screen,
      note: Messages.account_protection_lock_screen_detail,
      isSet: !!lock.data?.isOn,
      onPress: () => gotoRoute('LOCK_SCREEN'),
    },
  ];
  // title, note and isSet are taken out because they need formatting; the rest, icon and onPress,
  // goes to the row unchanged.
  return (
    <LinedCard>
      {rows.map(({ title, note, isSet, ...row }) => (
        <SecurityRow
          key={title.id}
          {...row}
          title={formatMessage(title)}
          notes={[formatMessage(note)]}
          aside={
            <StatusPill
              tone={isSet ? 'good' : 'waiting'}
              label={formatMessage(
                isSet ? Messages.account_protection_is_set : Messages.account_protection_is_not_set,
              )}
            />
          }
        />
      ))}
    </LinedCard>
  );
}
