import { useState } from 'react';
import { Messages as Common } from '@/messages/common';
import { Messages as Notes } from '@/messages/notifications';
import type { Query } from '@/records/usePages';
import { gotoRoute, type ScreenProps } from '@/services/navigation';
import { chosenIds, chosenOf, type FilterSelection, namesOf } from '@/subjects/filters/kinds';
import { useIntl } from '@/ui/intl';

const sources = { request: Common.request, shift: Common.shift, task: Common.task, system: Notes.system };

/** With notifications about requests, their types can be chosen too. */
function toNotificationQuery(selection: FilterSelection): Query | undefined {
  const [kind] = chosenOf(selection, 'notification');
  if (!kind?.key) return;
  const types = chosenOf(selection, kind.key).map(({ value }) => String(value));
  return { source: kind.key, type: types.length ? types : undefined };
}

const newsFields = {
  region: 'region_ids',
  branch: 'branch_ids',
  department: 'department_ids',
  announcement_types: 'category_ids',
};

const toNewsQuery = (selection: FilterSelection): Query =>
  Object.fromEntries(
    Object.entries(newsFields)
      .map(([kind, field]) => [field, chosenIds(selection, kind)] as const)
      .filter(([, ids]) => ids.length > 0),
  );

/** What people narrow the list in sight to. Another tab begins with its whole list. */
export function useCentreFilters() {
  const { formatMessage } = useIntl();
  const [selection, setSelection] = useState<FilterSelection>({});
  const ask = (kinds: ScreenProps['GENERAL_FILTER']) =>
    gotoRoute('GENERAL_FILTER', { ...kinds, selectedData: selection, onFilter: setSelection });

  function askForNotifications() {
    const isAboutRequests = chosenOf(selection, 'notification')[0]?.key === 'request';
    const data = Object.entries(sources).map(([key, name], at) => ({
      id: at + 1,
      key,
      name: formatMessage(name),
    }));
    ask({
      parents: isAboutRequests ? ['notification', 'request'] : ['notification'],
      default_parent: ['notification'],
      multiSelect: { request: true },
      customData: { notification: { name: Notes.notification_type, data } },
    });
  }

  function askForNews() {
    const kinds = Object.keys(newsFields);
    const categories = {
      name: Common.type,
      api: 'news/list-category' as const,
      params: { type: 'announcement' },
    };
    ask({
      parents: kinds,
      multiSelect: Object.fromEntries(kinds.map(kind => [kind, true])),
      customData: { announcement_types: categories },
    });
  }

  return {
    chosen: namesOf(selection),
    notifications: toNotificationQuery(selection),
    news: toNewsQuery(selection),
    askForNotifications,
    askForNews,
    forget: () => setSelection({}),
  };
}
