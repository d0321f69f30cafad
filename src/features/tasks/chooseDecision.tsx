/*
 * Offers the standings an approval can have as a list of rows, and resolves to the one picked, or
 * to undefined when nothing is to change. The present standing is looked up among the same
 * entries, so that it can be handed to the chooser and compared with the answer by id. Each row is
 * drawn with the icon and colour that lookOf gives for its id.
 */
import { StyleSheet, View } from 'react-native';
import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/tasks';
import { theme } from '@/theme';
import { chooseRow } from '@/ui/lists/chooseRow';
import { Text } from '@/ui/Text';
import type { Task } from './props';
import { lookOf } from './StatusBox';

interface Decision {
  /**
   * Doubles as the value of is_done that the choice stands for.
   */
  readonly id: number;
  readonly name: string;
}

function DecisionName({ id, name }: Decision) {
  // Built as if it were an approval task with this standing, so a row looks just as lookOf would
  // show such a task.
  const { Icon, color } = lookOf({ id, is_task_approval: true, is_done: id });
  return (
    <View style={styles.decision}>
      <Icon width={22} height={22} color={color} />
      <Text color="secondary" style={styles.name}>
        {name}
      </Text>
    </View>
  );
}

/** Asks how a task stands that needs an approval. Undefined if that stays: a repeating one would have a next one twice. */
export async function chooseDecision({ title, is_done, is_form }: Task) {
  const { formatMessage } = getIntl();
  const all: readonly Decision[] = [
    { id: 0, name: formatMessage(Common.pending) },
    { id: 1, name: formatMessage(Common.approve) },
    { id: 2, name: formatMessage(Messages.request_changes) },
    { id: -1, name: formatMessage(Common.deny) },
  ];
  const data = all.filter(({ id }) => !(is_form && id === 2));
  // A missing is_done counts as 0, pending. The search goes through all and not data: a form that
  // stands at 2 is still found, though that row is not offered for it.
  const now = all.find(({ id }) => id === Number(is_done ?? 0));
  const chosen = await chooseRow<Decision>(
    { title, heading: title, data, renderItem: row => <DecisionName {...(row as Decision)} /> },
    now,
  );
  // With is_done at 1, picking id 1 gives undefined, while picking -1 gives the entry for deny.
  return chosen?.id === now?.id ? undefined : chosen;
}

const styles = StyleSheet.create({
  decision: { flexDirection: 'row', alignItems: 'center', gap: theme.space.card },
  name: { flexShrink: 1 },
});
