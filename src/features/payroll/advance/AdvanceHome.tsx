import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { NoDataIllustration } from '@/icons/emptyStates';
import { Messages } from '@/messages/salaryAdvance';
import { useStored } from '@/records/stored';
import { useRecord } from '@/records/useRecord';
import { gotoRoute, type PropsOf } from '@/services/navigation';
import { selectors } from '@/state';
import { Link } from '@/ui/buttons/Link';
import { Card } from '@/ui/cards/Card';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { SectionTitle } from '@/ui/SectionTitle';
import { EmptyState } from '@/ui/states/EmptyState';
import { Loaded } from '@/ui/states/Loaded';
import { Contact } from './Contact';
import { LoanRow } from './loans';
import { WorkedCard } from './WorkedCard';

/** What the user has worked so far, of which a part can be paid in advance, and the latest loans. */
export default function AdvanceHome({ componentId }: PropsOf<'SALARY_ADVANCE_INFORMATION'>) {
  const { formatMessage } = useIntl();
  const privileges = useSelector(selectors.getPrivilege);
  const info = useRecord('salary-loan/get-worked-days-count');
  const loans = useRecord('salary-loan/loan-list');
  function reload() {
    info.retry();
    loans.retry();
  }
  useStored('loan', reload);
  useStored('agreement', info.retry);
  const title = formatMessage(Messages.salary_advance_information);
  if (privileges?.is_salary_advance_enabled === 0)
    return (
      <CardPage componentId={componentId} title={title}>
        <Contact />
      </CardPage>
    );
  return (
    <CardPage componentId={componentId} title={title} load={{ ...info, retry: reload }}>
      <Loaded load={info}>{shown => <WorkedCard info={shown} componentId={componentId} />}</Loaded>
      <SectionTitle
        title={formatMessage(Messages.advance_history)}
        right={
          <Link look="note" bold align="right" onPress={() => gotoRoute('SALARY_ADVANCE_HISTORY')}>
            {formatMessage(Messages.view_all)}
          </Link>
        }
      />
      <Loaded load={loans}>
        {({ items = [] }) =>
          items.length ? (
            <Card style={styles.rows}>
              {items.slice(0, 3).map(loan => (
                <LoanRow key={loan.id} loan={loan} />
              ))}
            </Card>
          ) : (
            <EmptyState icon={<NoDataIllustration />} emptyLabel={formatMessage(Messages.empty_history)} />
          )
        }
      </Loaded>
    </CardPage>
  );
}

// The rows have margins of their own.
const styles = StyleSheet.create({ rows: { gap: 0, padding: 0, overflow: 'hidden' } });
