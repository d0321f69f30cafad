import { IconInviteChevron, IconInviteHandPhone } from '@/icons/signIn';
import { Messages } from '@/messages/signIn';
import { gotoRoute } from '@/services/navigation';
import { eventTrack } from '@/services/reporting/analytics';
import { CardRow } from '@/ui/cards/CardRow';
import { useIntl } from '@/ui/intl';

function gotoJoinTeam() {
  eventTrack('Press Join Team Login Page');
  gotoRoute('JOIN_YOUR_TEAM');
}

/** For employees who are looking for a way to sign up: their manager has to invite them. */
export function JoinTeamCard() {
  const { formatMessage } = useIntl();
  return (
    <CardRow
      left={<IconInviteHandPhone />}
      title={formatMessage(Messages.dont_have_account)}
      note={formatMessage(Messages.accept_the_invite)}
      right={<IconInviteChevron />}
      onPress={gotoJoinTeam}
    />
  );
}
