import { Messages } from '@/messages/salaryAdvance';
import type { PropsOf } from '@/services/navigation';
import { Card } from '@/ui/cards/Card';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { EmptyState } from '@/ui/states/EmptyState';
import { Text } from '@/ui/Text';

/** Opened by notifications only. */
export default function PartnerTerms({ componentId, partnerInfo }: PropsOf<'TERMS_OF_SERVICE_SCREEN'>) {
  const { formatMessage } = useIntl();
  const { term_and_conditions } = partnerInfo;
  return (
    <CardPage componentId={componentId} title={formatMessage(Messages.partner_information)}>
      {term_and_conditions ? (
        <Card>
          <Text>{term_and_conditions}</Text>
        </Card>
      ) : (
        <EmptyState />
      )}
    </CardPage>
  );
}
