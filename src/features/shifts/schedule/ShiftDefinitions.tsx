import { useSelector } from 'react-redux';
import { EmptyScheduleIllustration } from '@/icons/schedule';
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/shiftForm';
import { usePages } from '@/records/usePages';
import { gotoRoute, type PropsOf } from '@/services/navigation';
import { leadsOthers } from '@/services/session/roles';
import { selectors } from '@/state';
import { useIntl } from '@/ui/intl';
import { ListRow } from '@/ui/lists/ListRow';
import { PagedList } from '@/ui/lists/PagedList';
import { ListPage } from '@/ui/pages/ListPage';
import { EmptyState } from '@/ui/states/EmptyState';
import { formatDefinitionHours } from '../definitionHours';
import { ShiftLine } from '../ShiftLine';

/** The shifts that the company works in. */
export default function ShiftDefinitions({ componentId }: PropsOf<'TAB_LIST_SHIFT'>) {
  const { formatMessage } = useIntl();
  const shifts = usePages({ path: 'shift/list-shift-assignment-with-shift-v2', kind: 'shift' });
  const canEdit = leadsOthers(useSelector(selectors.getUserOrganization));
  const add = canEdit ? () => gotoRoute('ADD_SHIFT') : undefined;
  const empty = (
    <EmptyState
      icon={<EmptyScheduleIllustration />}
      emptyLabel={formatMessage(Common.no_data)}
      advice={formatMessage(Messages.shifts_help)}
      onAdd={add}
      addLabel={formatMessage(Messages.add_shift)}
    />
  );
  return (
    <ListPage componentId={componentId} title={formatMessage(Lists.work_shift)} onAdd={add}>
      <PagedList
        pages={shifts}
        empty={empty}
        renderRow={assignment => (
          <ListRow onPress={canEdit ? () => gotoRoute('ADD_SHIFT', { assignment }) : undefined}>
            <ShiftLine name={assignment.title} hours={formatDefinitionHours(assignment.shift)} />
          </ListRow>
        )}
      />
    </ListPage>
  );
}
