import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { EmptyScheduleIllustration } from '@/icons/schedule';
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/shiftForm';
import { gotoRoute, type PropsOf } from '@/services/navigation';
import { leadsOthers } from '@/services/session/roles';
import { selectors } from '@/state';
import { theme } from '@/theme';
import { useIntl } from '@/ui/intl';
import { ListRow } from '@/ui/lists/ListRow';
import { PagedList } from '@/ui/lists/PagedList';
import { usePages } from '@/ui/lists/usePages';
import { ListPage } from '@/ui/pages/ListPage';
import { EmptyState } from '@/ui/states/EmptyState';
import { Text } from '@/ui/Text';
import type { ShiftAssignment } from '../records';
import { formatDefinitionHours } from './definitionHours';

const Definition = ({ title, shift }: ShiftAssignment) => (
  <View style={styles.row}>
    <Text color="secondary" style={styles.title}>
      {title}
    </Text>
    <Text look="note">{formatDefinitionHours(shift)}</Text>
  </View>
);

/** The shifts that the company works in. */
export default function ShiftDefinitions({ componentId }: PropsOf<'TAB_LIST_SHIFT'>) {
  const { formatMessage } = useIntl();
  const shifts = usePages({ path: 'shift/list-shift-assignment-with-shift-v2' });
  const canEdit = leadsOthers(useSelector(selectors.getUserOrganization));
  const add = canEdit ? () => gotoRoute('ADD_SHIFT', { createCallback: shifts.put }) : undefined;
  const edit = (assignment: ShiftAssignment) =>
    gotoRoute('ADD_SHIFT', {
      assignment,
      updateCallback: shifts.put,
      callbackDelete: shifts.remove,
    });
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
          <ListRow onPress={canEdit ? () => edit(assignment) : undefined}>
            <Definition {...assignment} />
          </ListRow>
        )}
      />
    </ListPage>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.space.card },
  title: { flex: 1 },
});
