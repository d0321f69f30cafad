import { usePages } from '@/records/usePages';
import { Avatar } from '@/ui/cards/Avatar';
import { ListRow } from '@/ui/lists/ListRow';
import { PagedList } from '@/ui/lists/PagedList';
import { people } from './people';

/** Shows how a list behaves that is far longer than the screen. */
export default function Staff() {
  const pages = usePages({ given: people });
  return (
    <PagedList
      pages={pages}
      renderRow={person => (
        <ListRow label={person.name} note={`${person.id}`} left={<Avatar user={person} />} />
      )}
    />
  );
}
