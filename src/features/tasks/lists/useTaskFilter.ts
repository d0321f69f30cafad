import { useState } from 'react';
import { gotoRoute } from '@/services/navigation';
import type { Id } from '@/state';
import { chosenOf, type FilterSelection } from '@/subjects/filters/kinds';
import { useIntl } from '@/ui/intl';
import { startQuery, toKinds, toQuery } from './filterQuery';

const several = { priority: true, label: true, private_roles: true, follower: true };

/** Which tasks are listed. */
export function useTaskFilter(bundle_id?: Id) {
  const { formatMessage } = useIntl();
  const [selection, setSelection] = useState<FilterSelection>();
  const kinds = toKinds(formatMessage, bundle_id);
  const at = (kind: string, id: string) => kinds[kind]?.data?.find(item => item.id === id);
  const start = {
    task: at('task', 'not_completed'),
    task_level: at('task_level', bundle_id === undefined ? 'all_task' : 'parent_task'),
  };
  const held: FilterSelection = selection ?? start;
  return {
    query: selection ? toQuery(selection, bundle_id) : startQuery(bundle_id),
    isOn: Object.keys(held).some(kind => chosenOf(held, kind).length > 0),
    open: () =>
      gotoRoute('GENERAL_FILTER', {
        parents: Object.keys(kinds),
        customData: kinds,
        multiSelect: several,
        selectedData: { task: at('task', 'all'), ...held },
        onFilter: setSelection,
      }),
  };
}
