import { Messages } from '@/messages/referral';
import { usePages } from '@/records/usePages';
import type { PropsOf } from '@/services/navigation';
import { openLink } from '@/services/navigation/openLink';
import { Cover } from '@/ui/cards/Cover';
import { useIntl } from '@/ui/intl';
import { ListRow } from '@/ui/lists/ListRow';
import { PagedList } from '@/ui/lists/PagedList';
import { ListPage } from '@/ui/pages/ListPage';

/** What partner businesses offer to the users of the app. */
export default function Offers({ componentId }: PropsOf<'PARTNERS'>) {
  const offers = usePages({ path: 'partner/list' });
  return (
    <ListPage componentId={componentId} title={useIntl().formatMessage(Messages.hoxly_rewards)}>
      <PagedList
        pages={offers}
        renderRow={({ title, uri, url }) => (
          <ListRow
            left={<Cover isSmall uri={uri} />}
            label={title}
            onPress={url ? () => void openLink(url) : undefined}
          />
        )}
      />
    </ListPage>
  );
}
