import { Messages } from '@/messages/lists';
import { usePages } from '@/records/usePages';
import { writeDate } from '@/services/dates';
import { StatusPill } from '@/ui/cards/StatusPill';
import { useIntl } from '@/ui/intl';
import { ListRow } from '@/ui/lists/ListRow';
import { PagedList } from '@/ui/lists/PagedList';
import { EmptyState } from '@/ui/states/EmptyState';

/** The businesses that have come through this user, and how far they are. */
export function InvitedPartners() {
  const { formatMessage } = useIntl();
  const partners = usePages({
    path: 'hoxly-app-introduction/get-referred-user-infos',
    keyOf: ({ id, name, created_at }) => id ?? `${name} ${created_at}`,
  });
  return (
    <PagedList
      pages={partners}
      empty={<EmptyState emptyLabel={formatMessage(Messages.list_is_empty)} />}
      renderRow={({ name, created_at, status, status_color }) => (
        <ListRow
          label={name}
          note={writeDate(created_at)}
          right={<StatusPill label={status} tone={{ color: status_color }} />}
        />
      )}
    />
  );
}
