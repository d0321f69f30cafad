import { NoDataIllustration } from '@/icons/emptyStates';
import { Messages } from '@/messages/salaryAdvance';
import { usePages } from '@/records/usePages';
import type { PropsOf } from '@/services/navigation';
import { useIntl } from '@/ui/intl';
import { GroupHead } from '@/ui/lists/GroupHead';
import { toGroups } from '@/ui/lists/groups';
import { PagedList } from '@/ui/lists/PagedList';
import { ListPage } from '@/ui/pages/ListPage';
import { EmptyState } from '@/ui/states/EmptyState';
import type { SalaryLoan } from '../props';
import { LoanRow } from './loans';

const yearOf = ({ created_at = '' }: SalaryLoan) => created_at.slice(0, 4);

/** All loans by year, the oldest year first. */
export default function LoanHistory({ componentId }: PropsOf<'SALARY_ADVANCE_HISTORY'>) {
  const { formatMessage } = useIntl();
  const loans = usePages({
    path: 'salary-loan/loan-list',
    query: { page: undefined },
    isWhole: true,
    kind: 'loan',
  });
  const years = toGroups(loans.rows.filter(yearOf), yearOf);
  const groups = [...years].sort((one, other) => (one.key < other.key ? -1 : 1));
  return (
    <ListPage componentId={componentId} title={formatMessage(Messages.salary_advance_history)}>
      <PagedList
        pages={{ ...loans, rows: groups.flatMap(({ rows }) => rows) }}
        grouping={{ groups, renderHead: ({ key }) => <GroupHead title={key} /> }}
        renderRow={loan => <LoanRow loan={loan} />}
        empty={
          <EmptyState icon={<NoDataIllustration />} emptyLabel={formatMessage(Messages.empty_history)} />
        }
      />
    </ListPage>
  );
}
