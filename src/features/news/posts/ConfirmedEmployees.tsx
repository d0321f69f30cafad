import { Messages } from '@/messages/news';
import type { PropsOf } from '@/services/navigation';
import { readPage } from '@/services/rest/restClient';
import { useIntl } from '@/ui/intl';
import { EmployeeRow } from '@/ui/lists/EmployeeRow';
import { PagedList } from '@/ui/lists/PagedList';
import { usePages } from '@/ui/lists/usePages';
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
