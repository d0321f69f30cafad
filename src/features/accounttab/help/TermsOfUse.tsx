import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/help';
import { addresses } from '@/platform/config';
import type { PropsOf } from '@/services/navigation';
import { useIntl } from '@/ui/intl';
import SitePage from './SitePage';

export default function TermsOfUse({ componentId }: PropsOf<'TERM_OF_USE'>) {
  const { formatMessage } = useIntl();
  const url = `${addresses.site}terms?lang=${formatMessage(Common.locale)}`;
  return <SitePage componentId={componentId} title={formatMessage(Messages.term_of_use)} url={url} />;
}
