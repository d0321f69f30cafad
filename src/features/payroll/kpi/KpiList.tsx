import { useSelector } from 'react-redux';
import { Messages as Account } from '@/messages/accounttab';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/payroll';
import { usePages } from '@/records/usePages';
import { gotoRoute, type PropsOf } from '@/services/navigation';
import { selectors } from '@/state';
import { StatusPill } from '@/ui/cards/StatusPill';
import { useIntl } from '@/ui/intl';
import { ListRow } from '@/ui/lists/ListRow';
import { PagedList } from '@/ui/lists/PagedList';
import { ListPage } from '@/ui/pages/ListPage';
import { writeMonth } from '../writeMonth';
import { isConfirmed } from './records';

/** The user's own KPI results, or those in which the user scores others. */
export default function KpiList({ componentId, isResult }: PropsOf<'KPI_LIST'>) {
  const { formatMessage } = useIntl();
  const user_id = useSelector(selectors.getUserOrganization)?.user_id;
  const results = usePages({
    path: 'kpi/list-kpi-results',
    query: { [isResult ? 'user_id' : 'accessor_id']: user_id, page: undefined },
    isWhole: true,
  });
  return (
    <ListPage
      componentId={componentId}
      title={formatMessage(isResult ? Account.result_list : Account.scoring_list)}
    >
      <PagedList
        pages={results}
        renderRow={data => (
          <ListRow
            label={data.name}
            note={writeMonth(data)}
            right={
              isConfirmed(data) ? (
                <StatusPill tone="good" label={formatMessage(Common.confirmed)} />
              ) : (
                <StatusPill tone="waiting" label={formatMessage(Messages.unconfimred)} />
              )
            }
            onPress={() => gotoRoute(isResult ? 'KPI_DETAIL_RESULT' : 'KPI_DETAIL', { data })}
          />
        )}
      />
    </ListPage>
  );
}
