import { useSelector } from 'react-redux';
import { Messages } from '@/messages/news';
import { gotoRoute, type PropsOf } from '@/services/navigation';
import { leadsOthers } from '@/services/session/roles';
import { selectors } from '@/state';
import { useIntl } from '@/ui/intl';
import { ListPage } from '@/ui/pages/ListPage';
import { useArticles } from '../useArticles';
import { Posts } from './Posts';

/** The news outside the notification centre, where notifications lead. */
export default function PostList({ componentId }: PropsOf<'LIST_INFORMATIONS'>) {
  const { formatMessage } = useIntl();
  const canAdd = leadsOthers(useSelector(selectors.getUserOrganization));
  const posts = useArticles('message/message-list', 'post');
  const add = () => gotoRoute('ADD_INFORMATION');
  const onAdd = canAdd ? add : undefined;
  return (
    <ListPage componentId={componentId} title={formatMessage(Messages.news)} onAdd={onAdd}>
      <Posts posts={posts} onAdd={onAdd} />
    </ListPage>
  );
}
