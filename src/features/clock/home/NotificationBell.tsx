import { useSelector } from 'react-redux';
import { IconBell } from '@/icons/homeTab';
import { Messages } from '@/messages/home';
import { gotoRoute } from '@/services/navigation';
import { selectors } from '@/state';
import { IconButton } from '@/ui/buttons/IconButton';
import { CountBadge } from '@/ui/cards/CountBadge';
import { useIntl } from '@/ui/intl';

function toBadge(unread: number) {
  if (unread > 9) return '9+';
  return unread > 0 ? String(unread) : '';
}

export function NotificationBell() {
  const { formatMessage } = useIntl();
  const unread = useSelector(selectors.getNumberOfNotification);
  const count = toBadge(unread);

  return (
    <IconButton
      label={`${formatMessage(Messages.notifications)} ${count}`.trim()}
      onPress={() => gotoRoute('TAB_NOTIFICATIONS')}
    >
      <IconBell width={18} height={20} />
      {count ? <CountBadge count={count} /> : null}
    </IconButton>
  );
}
