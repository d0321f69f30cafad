import { Messages } from '@/messages/news';
import type { PropsOf } from '@/services/navigation';
import { readPage } from '@/services/rest/restClient';
import type { Employee } from '@/state';
import { useIntl } from '@/ui/intl';
import { EmployeeRow } from '@/ui/lists/EmployeeRow';
import { PagedList } from '@/ui/lists/PagedList';
import { usePages } from '@/ui/lists/usePages';
import { ListPage } from '@/ui/pages/ListPage';

/** This list alone calls its rows `item`. */
function readRows(data: unknown) {
  const { item } = data as { readonly item?: unknown };
  return readPage<Employee>(item ?? data).items;
}

/** Who has confirmed that they have seen a post, and when. */
export default function ConfirmedEmployees({ componentId, info_id }: PropsOf<'CONFIRMED_EMPLOYEES'>) {
  const { formatMessage } = useIntl();
  const readers = usePages({ path: 'message/list-user-confirm', query: { id: info_id }, toRows: readRows });
  return (
    <ListPage componentId={componentId} title={formatMessage(Messages.employee_was_seen)}>
      <PagedList
        pages={readers}
        renderRow={employee => (
          <EmployeeRow isViewList isChosen={false} employee={employee} onPress={() => {}} />
        )}
      />
    </ListPage>
  );
}
