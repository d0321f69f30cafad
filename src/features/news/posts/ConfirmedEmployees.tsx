import { Messages } from '@/messages/news';
import { usePages } from '@/records/usePages';
import type { PropsOf } from '@/services/navigation';
import { readPage } from '@/services/rest/restClient';
import { EmployeeRow } from '@/subjects/employees/EmployeeRow';
import { useIntl } from '@/ui/intl';
import { PagedList } from '@/ui/lists/PagedList';
import { ListPage } from '@/ui/pages/ListPage';

/** Who has confirmed that they have seen a post, and when. */
export default function ConfirmedEmployees({ componentId, info_id }: PropsOf<'CONFIRMED_EMPLOYEES'>) {
  const { formatMessage } = useIntl();
  const readers = usePages({
    path: 'message/list-user-confirm',
    query: { id: info_id },
    toRows: data => ('item' in data ? (data.item ?? []) : readPage(data).items),
  });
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
