import { useSelector } from 'react-redux';
import { Messages } from '@/messages/help';
import { addresses, config } from '@/platform/config';
import type { PropsOf } from '@/services/navigation';
import { openLink } from '@/services/navigation/openLink';
import { isUserBranch, isUserManager, isUserRegion } from '@/services/session/roles';
import { type Organization, selectors } from '@/state';
import { useIntl } from '@/ui/intl';
import { ListRow } from '@/ui/lists/ListRow';
import { ListPage } from '@/ui/pages/ListPage';

/** The guide for what this user does in the company. */
function guideFor(organization?: Organization) {
  if (isUserManager(organization) || isUserRegion(organization))
    return [Messages.for_manager, addresses.questions] as const;
  if (isUserBranch(organization)) return [Messages.for_manager, addresses.branchGuide] as const;
  return [Messages.for_employee, addresses.employeeGuide] as const;
}

const entriesFor = (organization?: Organization) =>
  [
    [Messages.start_experience, isUserManager(organization) && addresses.managerGuide],
    [Messages.support_center, addresses.guide],
    guideFor(organization),
    [Messages.video_tutoria, addresses.videos],
    [Messages.live_chat, addresses.chat],
    [Messages.live_call, config.SUPPORT_PHONE && `tel:${config.SUPPORT_PHONE}`],
  ] as const;

/** Guides, and ways to reach the support team. */
export default function HelpMenu({ componentId }: PropsOf<'CONTEXT_HELP_MODAL'>) {
  const { formatMessage } = useIntl();
  const organization = useSelector(selectors.getUserOrganization);
  return (
    <ListPage componentId={componentId} title={formatMessage(Messages.support)}>
      {entriesFor(organization).map(([label, address]) =>
        address ? (
          <ListRow key={label.id} label={formatMessage(label)} onPress={() => void openLink(address)} />
        ) : null,
      )}
    </ListPage>
  );
}
