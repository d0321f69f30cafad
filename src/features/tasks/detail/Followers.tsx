/*
 * Shows the people in a task's collaborator_objs as small avatars, and lets whoever may change
 * comments choose them anew from the users of the task's project. A choice replaces the whole
 * list: save gets the chosen people as the new field value, together with the function that sends
 * their ids.
 */
import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/tasks';
import { postRequest } from '@/services/rest/restClient';
import { idsOf } from '@/state/rows';
import { chooseEmployees } from '@/subjects/employees/chooseEmployee';
import { theme } from '@/theme';
import { Avatar } from '@/ui/cards/Avatar';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { GuardedFact } from './Guarded';
import type { OpenTask } from './useTask';

/**
 * Seven people give four avatars and a "+3"; with exactly four there is no number.
 */
const SHOWN = 4;

/** Who else is told about the task. */
export function Followers({ open: { task, rights, save } }: { readonly open: OpenTask }) {
  const { formatMessage } = useIntl();
  const people = task.collaborator_objs ?? [];
  const label = formatMessage(Messages.followers);
  async function choose() {
    const list = {
      api: 'task-bundle/list-user' as const,
      params: { bundle_id: task.bundle_id },
      title: label,
    };
    const chosen = await chooseEmployees(people, list);
    // Only an absent result ends here. An empty array is truthy, so a choice of nobody would be
    // stored as an empty list.
    if (!chosen) return;
    // The task holds whole people but the request takes ids, so they are converted at the moment
    // of sending.
    await save({ collaborator_objs: chosen }, ({ collaborator_objs }) =>
      postRequest('task/collaborators', { task_id: task.id, collaborator_ids: idsOf(collaborator_objs) }),
    );
  }
  // All names are read out as the value, also those beyond the avatars shown. With no people the
  // child is false, and GuardedFact draws its empty bar.
  return (
    <GuardedFact
      label={label}
      value={people.map(({ name }) => name).join(', ')}
      isAllowed={rights.mayChange('comment')}
      onPress={choose}
    >
      {people.length > 0 && (
        <View style={styles.people}>
          {people.slice(0, SHOWN).map(person => (
            <Avatar key={person.id} user={person} size={28} />
          ))}
          {people.length > SHOWN && <Text look="note">+{people.length - SHOWN}</Text>}
        </View>
      )}
    </GuardedFact>
  );
}

const styles = StyleSheet.create({
  people: { flexDirection: 'row', alignItems: 'center', gap: theme.space.tight },
});
