import { useSelector } from 'react-redux';
import { Messages } from '@/messages/news';
import { formatDate } from '@/services/dates/dayLabels';
import { gotoRoute } from '@/services/navigation';
import { isUserManager } from '@/services/session/roles';
import { selectors } from '@/state';
import { isSet } from '@/state/rows';
import { useIntl } from '@/ui/intl';
import { useToday } from '@/ui/useToday';
import { ArticleList } from '../ArticleList';
import { ArticleRow } from '../ArticleRow';
import { isOff } from '../marks';
import type { Information } from '../props';
import type { Articles } from '../useArticles';

interface Props {
  readonly posts: Articles<Information>;
  readonly onAdd?: () => void;
}

/** The news of the company: the pinned posts stand above the others, whatever their age. */
export function Posts({ posts, onAdd }: Props) {
  const { formatMessage } = useIntl();
  const today = useToday();
  const isManager = isUserManager(useSelector(selectors.getUserOrganization));
  const { rows } = posts.pages;
  return (
    <ArticleList
      articles={posts}
      sections={[
        { key: formatMessage(Messages.news_pin), rows: rows.filter(({ is_pin }) => isSet(is_pin)) },
        { key: formatMessage(Messages.news), rows: rows.filter(({ is_pin }) => isOff(is_pin)) },
      ]}
      emptyLabel={formatMessage(Messages.no_new_news_yet)}
      onAdd={isManager ? onAdd : undefined}
      renderRow={post => (
        <ArticleRow
          title={post.title}
          note={post.category?.name}
          author={post.created_user}
          day={post.created_at && formatDate(post.created_at, today)}
          isMarked={isSet(post.is_pin)}
          onPress={() => gotoRoute('INFORMATION_DETAIL', { data: post })}
        />
      )}
    />
  );
}
