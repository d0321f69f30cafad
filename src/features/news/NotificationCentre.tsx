import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Messages } from '@/messages/news';
import { Messages as Notes } from '@/messages/notifications';
import { gotoRoute, type PropsOf } from '@/services/navigation';
import { leadsOthers } from '@/services/session/roles';
import { selectors } from '@/state';
import { filterButton } from '@/ui/bars/barButtons';
import { useIntl } from '@/ui/intl';
import { ListPage } from '@/ui/pages/ListPage';
import { Tabs } from '@/ui/tabs/Tabs';
import { Notifications } from './notifications/Notifications';
import { Posts } from './posts/Posts';
import { Rules } from './rules/Rules';
import { useArticles } from './useArticles';
import { useCentreFilters } from './useCentreFilters';

/** What the service and the company have to tell, behind the bell of the home tab. */
export default function NotificationCentre({ componentId }: PropsOf<'TAB_NOTIFICATIONS'>) {
  const { formatMessage } = useIntl();
  const [current, setCurrent] = useState<'notifications' | 'news' | 'rules'>('notifications');
  const filters = useCentreFilters();
  const unread = Number(useSelector(selectors.getNumberOfNotification)) || 0;
  const canAdd = leadsOthers(useSelector(selectors.getUserOrganization));
  const posts = useArticles('message/message-list', 'post', filters.news, filters.chosen !== '');
  const rules = useArticles('news/list-news', 'rule', { type: 'rule' });

  const addPost = canAdd ? () => gotoRoute('ADD_INFORMATION') : undefined;
  const addRule = canAdd ? () => gotoRoute('ADD_RULE') : undefined;
  const tabs = {
    notifications: { onFilter: filters.askForNotifications, onAdd: undefined },
    news: { onFilter: filters.askForNews, onAdd: addPost },
    rules: { onFilter: undefined, onAdd: addRule },
  };
  const { onFilter, onAdd } = tabs[current];
  const buttons = onFilter && [filterButton(onFilter, filters.chosen)];

  function choose(tab: typeof current) {
    if (tab !== current) filters.forget();
    setCurrent(tab);
  }
  return (
    <ListPage componentId={componentId} title="" buttons={buttons} onAdd={onAdd}>
      <Tabs
        current={current}
        onChoose={choose}
        tabs={[
          {
            id: 'notifications',
            label: formatMessage(Notes.tabbar_notifications),
            count: unread,
            content: (
              <Notifications
                componentId={componentId}
                isShown={current === 'notifications'}
                filter={filters.notifications}
              />
            ),
          },
          {
            id: 'news',
            label: formatMessage(Messages.news),
            content: <Posts posts={posts} onAdd={addPost} />,
          },
          {
            id: 'rules',
            label: formatMessage(Messages.rules),
            content: <Rules rules={rules} onAdd={addRule} />,
          },
        ]}
      />
    </ListPage>
  );
}
